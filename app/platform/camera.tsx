import { type CameraCapturedPicture, CameraView, useCameraPermissions } from 'expo-camera';
import { Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { GestureResponderEvent, Platform, StyleProp, View, ViewStyle } from 'react-native';

import { toLocalFile } from './localFile';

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
  const hasFailed = useRef(false);

  const asksItself = Platform.OS !== 'android';
  const isUndecided = permission?.status === 'undetermined';
  useEffect(() => {
    if (isUndecided && asksItself) void askPermission();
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
        const picture = await capture(camera.current);
        return { uri: await toLocalFile(picture.uri) };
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
          // In the browser a camera that can't start says that it is ready as well.
          onCameraReady={() => !hasFailed.current && onStatusChange?.('ready')}
          onMountError={() => {
            hasFailed.current = true;
            onStatusChange?.('failed');
          }}
        />
      )}
    </View>
  );
}

export class CameraError extends Error {}

/** A browser's camera is ready some time before its first picture has come. */
async function capture(camera: CameraView | null, patience = 20): Promise<CameraCapturedPicture> {
  try {
    const picture = await camera?.takePictureAsync(PICTURE_OPTIONS);
    if (picture) return picture;
  } catch (cause) {
    const isEarly = (cause as { code?: string }).code === 'ERR_CAMERA_NOT_READY';
    if (!isEarly || !patience) throw new CameraError('The camera failed.', { cause });
    await new Promise((resolve) => setTimeout(resolve, 100));
    return capture(camera, patience - 1);
  }
  throw new CameraError('The camera gave no picture.');
}

/** From 0 (all of the picture) to 1; fingers that move twice as far apart add a quarter. */
function usePinchZoom() {
  const [zoom, setZoom] = useState(0);
  const start = useRef<{ distance: number; zoom: number } | null>(null);

  const onTouchMove = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    const [a, b] = touches;
    if (!a || !b) return;
    const distance = Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY);
    start.current ??= { distance, zoom };
    const change = (distance / start.current.distance - 1) / 4;
    setZoom(Math.min(1, Math.max(0, start.current.zoom + change)));
  };
  const onTouchEnd = () => {
    start.current = null;
  };
  return { zoom, onTouchMove, onTouchEnd };
}
