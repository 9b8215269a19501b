import { useLayoutEffect, useRef, type Dispatch, type ReactNode, type SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';

/** Of the pages, by the keys of their tabs. */
export type Heights = Record<string, number>;

interface Props {
  pageKey: string;
  setHeights: Dispatch<SetStateAction<Heights>>;
  children: ReactNode;
}

/** Is as high as its content, whatever lies around it, and tells so. */
export function MeasuredPage({ pageKey, setHeights, children }: Props) {
  const page = useRef<View>(null);
  // The first measure comes before anything shows, so that nothing jumps.
  useLayoutEffect(() => {
    page.current?.measure((_x, _y, _width, height) =>
      setHeights((others) => ({ ...others, [pageKey]: height })),
    );
  }, [pageKey, setHeights]);
  return (
    <View
      ref={page}
      style={styles.page}
      onLayout={({ nativeEvent: { layout } }) =>
        setHeights((others) => ({ ...others, [pageKey]: layout.height }))
      }
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { position: 'absolute', top: 0, left: 0, right: 0 } });
