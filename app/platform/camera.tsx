import { CameraView, useCameraPermissions } from 'expo-camera';
import { Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Platform, StyleProp, View, ViewStyle } from 'react-native';

import { withRoom } from './files';
import { askInTurn } from './lifecycle';
import { usePinchZoom } from './usePinchZoom';

export type CameraType = 'back' | 'front';
export type FlashMode = 'auto' | 'on' | 'off';
/** "refused": the user doesn't let the app use the camera. "failed": there is none, or it is in use. */
export type CameraStatus = 'starting' | 'ready' | 'refused' | 'failed';

export type CameraHandle = {
  /** The photo, turned upright, as a file that `files` can move. */
  takePicture: () => Promise<{ uri: string }>;
  /** Looks again whether the user allows the camera, after the app has asked elsewhere. */
  refreshAuthorization: () => Promise<void>;
};

export type CameraPreviewProps = {
  ref?: Ref<CameraHandle>;
  cameraType: CameraType;
  flashMode: FlashMode;
  onStatusChange?: (status: CameraStatus) => void;
  style?: StyleProp<ViewStyle>;
};

const PICTURE_OPTIONS = { quality: 0.5, base64: false, exif: true };

/**
 * The live picture of the camera; two fingers zoom it. Draw controls beside it, not inside.
 * On Android the app asks for the permission itself, elsewhere this view does.
 */
export function CameraPreview(props: CameraPreviewProps) {
  const { ref, cameraType, flashMode, onStatusChange, style } = props;
  const camera = useRef<CameraView>(null);
  const [permission, askPermission, readPermission] = useCameraPermissions();
  const { zoom, ...pinch } = usePinchZoom();

  const asksItself = Platform.OS !== 'android';
  const isUndecided = permission?.status === 'undetermined';
  useEffect(() => {
    if (isUndecided && asksItself) void askInTurn(askPermission);
  }, [isUndecided, asksItself, askPermission]);

  const isRefused = permission?.status === 'denied';
  useEffect(() => {
    onStatusChange?.(isRefused ? 'refused' : 'starting');
    // Only a change of the permission is news; a parent may pass a new function at every render.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isRefused]);

  useImperativeHandle(
    ref,
    () => ({
      takePicture: async () => {
        const picture = await withRoom(async () =>
          camera.current?.takePictureAsync(PICTURE_OPTIONS),
        );
        if (!picture) throw new Error('The camera gave no picture.');
        return { uri: picture.uri };
      },
      refreshAuthorization: async () => void (await readPermission()),
    }),
    [readPermission],
  );

  return (
    <View style={style} {...pinch}>
      {permission?.granted && (
        <CameraView
          ref={camera}
          style={{ flex: 1 }}
          facing={cameraType}
          flash={flashMode}
          zoom={zoom}
          // "off" is the camera's word for focusing all the time.
          autofocus="off"
          onCameraReady={() => onStatusChange?.('ready')}
          onMountError={() => onStatusChange?.('failed')}
        />
      )}
    </View>
  );
}
