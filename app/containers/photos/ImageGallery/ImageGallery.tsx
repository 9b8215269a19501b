import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { ImagePager } from 'app/containers/photos/ImagePager/ImagePager';
import { PictureBar, PictureScreen } from 'app/containers/photos/ImagePager/PictureScreen';
import { Media } from 'app/media';
import { typeface } from 'app/platform/fonts';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.ImageGallery', {
  title: 'Image',
  error: 'An error occurred trying to load the image.',
});

type Result = (string | null)[] | 'loading' | 'failed';

/** Pictures to look at, as large as the screen. */
export function ImageGallery({ navigation }: { navigation: Navigation<'ImageGallery'> }) {
  const { formatMessage } = useIntl();
  const [wanted] = useState(() => navigation.getParam('images', []));
  const [result, setResult] = useState<Result>(wanted.length > 0 ? 'loading' : []);
  const [index, setIndex] = useState(0);
  useSystemBars('black', 'light');

  useEffect(() => {
    let isOpen = true;
    const show = (next: Result) => isOpen && setResult(next);
    Promise.all(wanted.map(locate)).then(show, () => show('failed'));
    return () => {
      isOpen = false;
    };
  }, [wanted]);

  return (
    <PictureScreen
      pictures={
        typeof result === 'object' && (
          <ImagePager
            pages={result.map((uri, at) => ({ key: String(at), uri }))}
            index={index}
            onIndexChange={setIndex}
          />
        )
      }
    >
      <PictureBar>
        <Touchable
          withFeedback
          accessibilityLabel={formatMessage(sharedMessages.close)}
          hitSlop={Layout.touchableHitSlop}
          onPress={() => navigation.goBack()}
        >
          <Icon name="close" size={24} color={Theming.color.white} />
        </Touchable>
        <Typography scale={SCALES.SUBTITLE1} color={Theming.color.white} style={styles.title}>
          {formatMessage(messages.title)}
        </Typography>
      </PictureBar>
      <View style={styles.middle}>
        {result === 'loading' && <ActivityIndicator size="large" color={Theming.color.white} />}
        {result === 'failed' && (
          <Typography scale={SCALES.BODY2} color={Theming.color.white} textAlign="center">
            {formatMessage(messages.error)}
          </Typography>
        )}
      </View>
    </PictureScreen>
  );
}

const locate = async (image: ImageEntry) =>
  typeof image === 'string' ? image : Media.fetchImage(image);

const styles = StyleSheet.create({
  title: { ...typeface('Inter-Bold') },
  middle: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: Layout.scalableHeight(16),
    pointerEvents: 'box-none',
  },
});
