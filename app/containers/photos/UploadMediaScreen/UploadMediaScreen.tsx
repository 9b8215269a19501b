import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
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
    navigation.getParam('setImage')?.(path);
    navigation.pop();
  });
  useEffect(() => {
    if (imagePath) handOver(imagePath);
  }, [imagePath]);

  return (
    <HeaderPage title={formatMessage(messages.title)} leftIconName="close">
      <PictureNotice
        Picture={UploadMediaIllustration}
        pictureSize={157}
        title={formatMessage(messages.title)}
        message={formatMessage(messages.description)}
        messageStyle={styles.description}
      />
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

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  description: { width: Layout.scalableHeight(160) },
  sources: { flexDirection: 'row', gap, padding: 2 * gap },
});
