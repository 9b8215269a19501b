import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Picture } from 'app/platform/picture/Picture';
import { Theming } from 'app/utils/theming';

interface Page {
  key: string;
  /** Nothing while it is being fetched; null for a picture that can't be had. */
  uri: string | null | undefined;
}

interface Props {
  pages: Page[];
  index: number;
  onIndexChange: (index: number) => void;
}

/** Fills its place with one picture after the other, on a dark ground, to be turned by a finger. */
export function ImagePager(props: Props) {
  const [size, setSize] = useState<Size>();
  return (
    <View
      testID="image-pager"
      style={styles.fill}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      {/* Made anew for another width: phones would stop between two pages. */}
      {size && <Pages key={size.width} {...props} size={size} />}
    </View>
  );
}

interface Size {
  width: number;
  height: number;
}

function Pages({ pages, index, onIndexChange, size }: Props & { size: Size }) {
  const { width, height } = size;
  const list = useRef<FlatList<Page>>(null);
  const shown = useRef(index);

  // What a finger has turned to is there already.
  useEffect(() => {
    if (index < 0 || index === shown.current) return;
    shown.current = index;
    list.current?.scrollToOffset({ offset: index * width, animated: false });
  }, [index, width, pages.length]);

  return (
    <FlatList
      ref={list}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      data={pages}
      extraData={size}
      keyExtractor={({ key }) => key}
      initialScrollIndex={Math.max(index, 0)}
      getItemLayout={(_, at) => ({ length: width, offset: at * width, index: at })}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // A browser that is turned moves the old pages about before those of its new width are there.
        if (Math.abs(layoutMeasurement.width - width) > 1) return;
        const at = Math.round(contentOffset.x / width);
        if (at === shown.current || at < 0 || at >= pages.length) return;
        shown.current = at;
        onIndexChange(at);
      }}
      renderItem={({ item: { uri } }) => (
        <View style={[styles.page, { width, height }]}>
          {uri === undefined ? (
            <ActivityIndicator size="large" color={Theming.color.white} />
          ) : (
            <Content key={uri} uri={uri} />
          )}
        </View>
      )}
    />
  );
}

function Content({ uri }: { uri: string | null }) {
  const [isMissing, setMissing] = useState(!uri);
  if (!uri || isMissing) {
    return (
      <Icon
        testID="image-pager__missing"
        name="broken-image"
        size={48}
        color={Theming.color.ui[600]}
      />
    );
  }
  return (
    <Picture
      path={uri}
      resizeMode="contain"
      style={styles.picture}
      onMissing={() => setMissing(true)}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
});
