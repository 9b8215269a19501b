/*
 * Shows a live preview, takes a picture, passes its address to the `onSuccess` found in the route
 * parameters and then goes back. `useCameraFocus` decides when the preview is mounted, and the
 * preview reports its status; these two together with `isTaking` decide which controls are there.
 * Both the permission request and the shot take time in which the user may leave, so each asks
 * `navigation.isFocused()` again after waiting.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { showAlert } from 'app/platform/alert';
import {
  CameraPreview,
  type CameraHandle,
  type CameraStatus,
  type FlashMode,
} from 'app/platform/camera';
import { isAndroid } from 'app/platform/device';
import { requestPermissions } from 'app/platform/permissions';
import type { CameraRouteName } from 'app/services/navigation/routeParams';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

/**
 * The flash button steps through the modes in this order. Each mode is also part of an icon name,
 * such as `flash-auto`, so a new one needs a matching icon.
 */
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
  // Filled while the preview is mounted and null otherwise. `useCameraFocus` gets it too, to
  // refresh the authorization.
  const camera = useRef<CameraHandle>(null);
  // The route parameter gives just the starting side; from then on the switch button changes this
  // state.
  const [cameraType, setCameraType] = useState(() => navigation.getParam('cameraType', 'back'));
  const [flashMode, setFlashMode] = useState<FlashMode>('auto');
  // Keeps its last value while the preview is unmounted, which is why everything drawn from it
  // also asks for `isFocused`.
  const [status, setStatus] = useState<CameraStatus>('starting');
  const [isTaking, setTaking] = useState(false);
  const isFocused = useCameraFocus(navigation, camera);
  useSystemBars('black', 'light');
  // While a picture is being taken the shutter, flash and switch buttons are gone, so there is
  // nothing to press a second time. The back button stays.
  const hasControls = isFocused && status === 'ready' && !isTaking;
  const problem = PROBLEMS[status];

  async function takePhoto() {
    // Without a mounted preview there is no handle, and the press passes without an alert.
    if (!camera.current) return;
    setTaking(true);
    try {
      const { uri } = await camera.current.takePicture();
      // Who has left meanwhile wants no photo, and what is open now is not the camera's to close.
      if (!navigation.isFocused()) return setTaking(false);
      // Waited for inside the `try`, so an `onSuccess` that rejects is treated like a failed shot:
      // it is reported, and the controls come back for another attempt.
      await navigation.getParam('onSuccess')?.(uri);
      // Asked a second time because `onSuccess` may take a while or open another screen itself.
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      Reporter.warn(`No photo was taken. Details: ${error}`);
      setTaking(false);
      // The failure is reported either way, but the alert is for somebody who still has the camera
      // in front.
      if (!navigation.isFocused()) return;
      showAlert(
        formatMessage(messages.errorTakingPhotoTitle),
        formatMessage(messages.tryAgainMessage),
      );
    }
  }

  // The top bar stands outside the conditions on focus and status, so that one can go back while
  // permissions are being asked for, when the camera fails and during a shot.
  return (
    <SafeAreaContainer style={styles.screen}>
      {isFocused && (
        <CameraPreview
          ref={camera}
          cameraType={cameraType}
          flashMode={flashMode}
          onStatusChange={setStatus}
          style={styles.preview}
        />
      )}
      {isFocused && problem && (
        <Typography scale={SCALES.BODY2} color={white} textAlign="center" style={styles.problem}>
          {formatMessage(problem)}
        </Typography>
      )}
      <View style={styles.topBar}>
        <Touchable
          withFeedback
          accessibilityLabel={formatMessage(messages.back)}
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
      {hasControls && (
        <LinearGradient colors={['transparent', 'black']} style={styles.bottomBand}>
          <Touchable
            withFeedback
            testID="camera__shutter"
            accessibilityLabel={formatMessage(messages.takePhoto)}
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
    </SafeAreaContainer>
  );
}

/**
 * Goes round: 'auto', 'on', 'off' and 'auto' again, since for 'off' the index is (2 + 1) % 3 = 0.
 * The remainder keeps the index within the array, which the type checker cannot see, hence the
 * `!`.
 */
const after = (mode: FlashMode) =>
  FLASH_MODES[(FLASH_MODES.indexOf(mode) + 1) % FLASH_MODES.length]!;

/** The camera runs only while its screen is in front. On Android the app asks for it each time. */
function useCameraFocus(
  navigation: Navigation<CameraRouteName>,
  camera: React.RefObject<CameraHandle | null>,
): boolean {
  const { formatMessage } = useIntl();
  // False until `willFocus` is heard, and on Android until the permission request is answered too,
  // so the preview is not mounted earlier.
  const [isFocused, setFocused] = useState(false);

  useEffect(() => {
    async function start() {
      if (!isAndroid) return setFocused(true);
      // Newer systems know no permission to save files: they answer "blocked" at once.
      const answers = await requestPermissions(['camera', 'writeExternalStorage']);
      // By now `willBlur` may have passed. Setting the focus after it would keep the camera
      // running behind another screen.
      if (!navigation.isFocused()) return;
      // Set whatever the answers were: after a refusal the preview is mounted as well, and its
      // status decides what is drawn.
      setFocused(true);
      // The ref is still empty in this step, as the preview is mounted by the state change just
      // above. The timeout lets React do that first, and `?.` covers the case that no preview is
      // there.
      setTimeout(() => void camera.current?.refreshAuthorization(), 0);
      // One 'denied' among the answers is enough for the alert, and two still give a single one.
      // 'blocked' does not count, or newer systems would raise it at each visit.
      if (Object.values(answers).includes('denied')) {
        showAlert(
          formatMessage(messages.errorPermissionTitle),
          formatMessage(messages.tryAgainMessage),
        );
      }
    }

    const listeners = [
      navigation.addListener('willFocus', () => void start()),
      navigation.addListener('willBlur', () => setFocused(false)),
    ];
    // A new `formatMessage` makes the effect swap its listeners. `isFocused` is left alone by
    // this, so a running camera goes on.
    return () => listeners.forEach((listener) => listener.remove());
  }, [navigation, camera, formatMessage]);
  return isFocused;
}

/**
 * Before scaling, the ring of 80 loses 6 to its border on each side, which leaves 68. The disc of
 * 58 thus has a gap of 5 all around.
 */
const ringSize = Layout.scalableHeight(80);
const discSize = Layout.scalableHeight(58);

/**
 * The bars and the problem text are positioned absolutely and lie over the preview, which keeps
 * the full height whether or not the controls are shown.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: 'black' },
  preview: { flex: 1, width: Layout.contentWidth },
  problem: {
    position: 'absolute',
    top: '45%',
    width: Layout.contentWidth,
    paddingHorizontal: Layout.scalableHeight(24),
  },
  topBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: Layout.scalableHeight(16),
    backgroundColor: 'rgba(15, 15, 15, 0.6)',
  },
  bottomBand: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: Layout.scalableHeight(112),
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: {
    width: ringSize,
    height: ringSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: Layout.scalableHeight(6),
    borderColor: 'rgba(255, 255, 255, 0.6)',
    borderRadius: ringSize / 2,
  },
  disc: {
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    backgroundColor: white,
  },
  switch: { position: 'absolute', right: 25, bottom: 25 },
});
