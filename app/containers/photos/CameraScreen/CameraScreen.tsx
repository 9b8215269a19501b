import { LinearGradient } from 'expo-linear-gradient';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { messages as headerMessages } from 'app/components/Header/messages';
import { Icon } from 'app/components/Icon/Icon';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { messages as photoMessages } from 'app/components/withImagesManagement/messages';
import { PictureScreen } from 'app/containers/photos/ImagePager/PictureScreen';
import { showAlert } from 'app/platform/alert';
import {
  CameraPreview,
  type CameraHandle,
  type CameraStatus,
  type FlashMode,
} from 'app/platform/camera';
import type { CameraRouteName } from 'app/services/navigation/routeParams';
import type { Navigation } from 'app/services/navigation/types';
import { disc } from 'app/utils/disc';
import { FS } from 'app/utils/fs';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { useCameraFocus } from './useCameraFocus';

const FLASH_MODES: FlashMode[] = ['auto', 'on', 'off'];
/** Without a picture the screen would only be black. */
const PROBLEMS: Partial<Record<CameraStatus, MessageDescriptor>> = {
  refused: messages.errorPermissionTitle,
  failed: messages.errorTakingPhotoTitle,
};
const { white, yellow } = Theming.color;

/** Takes one photo and hands its file to whoever opened the camera. */
export function CameraScreen({ navigation }: { navigation: Navigation<CameraRouteName> }) {
  const { formatMessage } = useIntl();
  const camera = useRef<CameraHandle>(null);
  const [cameraType, setCameraType] = useState(() => navigation.getParam('cameraType', 'back'));
  const [flashMode, setFlashMode] = useState<FlashMode>('auto');
  const [status, setStatus] = useState<CameraStatus>('starting');
  const [isTaking, setTaking] = useState(false);
  const isFocused = useCameraFocus(navigation, camera);
  useSystemBars('black', 'light');
  const hasControls = isFocused && status === 'ready' && !isTaking;
  const problem = PROBLEMS[status];

  async function takePhoto() {
    if (!camera.current) return;
    setTaking(true);
    try {
      const { uri } = await camera.current.takePicture();
      // Who has left meanwhile wants no photo, and what is open now is not the camera's to close.
      if (!navigation.isFocused()) {
        setTaking(false);
        return void FS.deleteFile(uri);
      }
      await navigation.getParam('onSuccess')?.(uri);
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      Reporter.warn(`No photo was taken. Details: ${error}`);
      setTaking(false);
      if (!navigation.isFocused()) return;
      showAlert(
        formatMessage(messages.errorTakingPhotoTitle),
        formatMessage(messages.tryAgainMessage),
      );
    }
  }

  return (
    <PictureScreen
      pictures={
        isFocused && (
          <CameraPreview
            ref={camera}
            cameraType={cameraType}
            flashMode={flashMode}
            onStatusChange={setStatus}
            style={styles.preview}
          />
        )
      }
    >
      <View style={styles.topBar}>
        <Touchable
          withFeedback
          accessibilityLabel={formatMessage(headerMessages.back)}
          hitSlop={Layout.touchableHitSlop}
          onPress={() => navigation.goBack()}
        >
          <Icon name="arrow-back" size={28} color={white} />
        </Touchable>
        {hasControls && (
          <Touchable
            withFeedback
            accessibilityLabel={formatMessage(messages.flash, { flashMode })}
            hitSlop={Layout.touchableHitSlop}
            onPress={() => setFlashMode(after(flashMode))}
          >
            <Icon
              name={`flash-${flashMode}`}
              size={28}
              color={flashMode === 'on' ? yellow[300] : white}
            />
          </Touchable>
        )}
      </View>
      <View style={styles.middle}>
        {problem && (
          <Typography scale={SCALES.BODY2} color={white} textAlign="center">
            {formatMessage(problem)}
          </Typography>
        )}
      </View>
      {hasControls && (
        <LinearGradient colors={['transparent', 'black']} style={styles.bottomBand}>
          <Touchable
            withFeedback
            testID="camera__shutter"
            accessibilityLabel={formatMessage(photoMessages.takePhoto)}
            style={styles.ring}
            onPress={() => void takePhoto()}
          >
            <View style={styles.disc} />
          </Touchable>
          <Touchable
            withFeedback
            accessibilityLabel={formatMessage(messages.switchCamera)}
            style={styles.switch}
            onPress={() => setCameraType(cameraType === 'back' ? 'front' : 'back')}
          >
            <Ionicons name="camera-reverse-sharp" size={Layout.scalableHeight(60)} color={white} />
          </Touchable>
        </LinearGradient>
      )}
    </PictureScreen>
  );
}

const after = (mode: FlashMode) =>
  FLASH_MODES[(FLASH_MODES.indexOf(mode) + 1) % FLASH_MODES.length]!;

const discSize = Layout.scalableHeight(58);

const styles = StyleSheet.create({
  preview: { flex: 1, width: Layout.contentWidth, alignSelf: 'center' },
  middle: {
    flex: 1,
    justifyContent: 'center',
    padding: Layout.scalableHeight(24),
    pointerEvents: 'box-none',
  },
  topBar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: Layout.scalableHeight(16),
    backgroundColor: 'rgba(15, 15, 15, 0.6)',
  },
  bottomBand: {
    height: Layout.scalableHeight(112),
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: {
    ...disc(80),
    borderWidth: Layout.scalableHeight(6),
    borderColor: 'rgba(255, 255, 255, 0.6)',
  },
  disc: {
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    backgroundColor: white,
  },
  switch: { position: 'absolute', right: 25, bottom: 25 },
});
