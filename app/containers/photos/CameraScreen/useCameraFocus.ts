import { useEffect, useState, type RefObject } from 'react';
import { useIntl } from 'react-intl';

import { showAlert } from 'app/platform/alert';
import type { CameraHandle } from 'app/platform/camera';
import { isAndroid } from 'app/platform/device';
import { requestPermissions } from 'app/platform/permissions';
import type { CameraRouteName } from 'app/services/navigation/routeParams';
import type { Navigation } from 'app/services/navigation/types';

import { messages } from './messages';

/** The camera runs only while its screen is in front. On Android the app asks for it each time. */
export function useCameraFocus(
  navigation: Navigation<CameraRouteName>,
  camera: RefObject<CameraHandle | null>,
): boolean {
  const { formatMessage } = useIntl();
  const [isFocused, setFocused] = useState(false);

  useEffect(() => {
    async function start() {
      if (!isAndroid) return setFocused(true);
      const answers = await requestPermissions(['camera', 'writeExternalStorage']);
      if (!navigation.isFocused()) return;
      setFocused(true);
      setTimeout(() => void camera.current?.refreshAuthorization(), 0);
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
    return () => listeners.forEach((listener) => listener.remove());
  }, [navigation, camera, formatMessage]);
  return isFocused;
}
