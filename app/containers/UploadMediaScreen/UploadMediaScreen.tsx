/*
 * Offers the camera and the gallery as sources for a photo and closes by itself once there is one.
 * `withImagePicking` supplies both ways to pick, and their result comes back as `imagePath`. An
 * effect watches that path and passes it to the `setImage` function among the navigation
 * parameters, so this screen stores nothing itself.
 */
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import {
  withImagePicking,
  type InjectedProps,
} from 'app/components/withImagePicking/withImagePicking';
import { messages as photoMessages } from 'app/components/withImagesManagement/messages';
import { UploadMediaIllustration } from 'app/illustrations/UploadMediaIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { MediaSourceButton } from './MediaSourceButton';
import { messages } from './messages';

type Props = { navigation: Navigation<'UploadMedia'> };

/** Brings one photo, edited, to whoever opened it. */
export const UploadMediaScreen = withImagePicking<Props>(function UploadMediaScreen({
  navigation,
  imagePath,
  isLoadingImage,
  takePhoto,
  pickImageFromGallery,
}: Props & InjectedProps) {
  const { formatMessage } = useIntl();

  const handOver = useEffectEvent((path: string) => {
    // The photo is handed over before the screen leaves. `setImage` may be missing, and then the
    // screen just closes.
    navigation.getParam('setImage')?.(path);
    navigation.pop();
  });
  // Runs for a new path only and does nothing while there is none. `handOver` is an effect event,
  // so it sees the current navigation without being a dependency.
  useEffect(() => {
    if (imagePath) handOver(imagePath);
  }, [imagePath]);

  return (
    <HeaderPage title={formatMessage(messages.title)} leftIconName="close">
      <View style={styles.invitation}>
        <UploadMediaIllustration width={pictureSize} height={pictureSize} />
        <Typography scale={SCALES.SUBTITLE1}>{formatMessage(messages.title)}</Typography>
        <Typography
          scale={SCALES.LABEL}
          color={Theming.color.ui[600]}
          textAlign="center"
          style={styles.description}
        >
          {formatMessage(messages.description)}
        </Typography>
      </View>
      <View style={styles.sources}>
        <MediaSourceButton
          iconName="photo-camera"
          accessibilityLabel={formatMessage(photoMessages.takePhoto)}
          onPress={() => takePhoto('UploadMediaCamera')}
        />
        <MediaSourceButton
          iconName="photo-library"
          accessibilityLabel={formatMessage(photoMessages.selectFromGallery)}
          onPress={pickImageFromGallery}
        />
        {isLoadingImage && <ActivityIndicator color={Theming.color.ui[600]} />}
      </View>
    </HeaderPage>
  );
});

/**
 * Can stand below the component, which reads it only when it is drawn, after the module has
 * loaded. `gap` is different: `styles` needs it during loading, so it has to come first.
 */
const pictureSize = Layout.scalableHeight(157);
const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  invitation: { flex: 1, alignItems: 'center', justifyContent: 'center', gap },
  description: { width: Layout.scalableHeight(160) },
  sources: { flexDirection: 'row', gap, padding: 2 * gap },
});
