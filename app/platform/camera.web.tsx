import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import type * as Native from './camera';
import { cacheFolder, writeBytes } from './files';
import { randomId } from './randomId';
import { usePinchZoom } from './usePinchZoom';

const QUALITY = 0.5;

/**
 * The browser's own camera. The library for phones would leave it running when somebody goes before
 * it has started, and take small pictures in a format that nobody expects in a photo.
 */
export function CameraPreview(props: Native.CameraPreviewProps) {
  const { ref, cameraType, flashMode, onStatusChange, style } = props;
  const video = useRef<HTMLVideoElement>(null);
  const [track, setTrack] = useState<MediaStreamTrack>();
  const { zoom, ...pinch } = usePinchZoom();
  const report = useEffectEvent((status: Native.CameraStatus) => onStatusChange?.(status));

  useEffect(() => {
    let isOpen = true;
    let stream: MediaStream | undefined;
    const stop = () => stream?.getTracks().forEach((one) => one.stop());

    async function start() {
      stream = await openCamera(cameraType);
      if (!isOpen) return stop();
      setTrack(stream.getVideoTracks()[0]);
      if (video.current) video.current.srcObject = stream;
    }
    report('starting');
    start().catch((error: Error) => {
      if (isOpen) report(error.name === 'NotAllowedError' ? 'refused' : 'failed');
    });
    return () => {
      isOpen = false;
      stop();
    };
  }, [cameraType]);

  useEffect(() => {
    if (track) void adjust(track, { zoom, torch: flashMode === 'on' });
  }, [track, zoom, flashMode]);

  useImperativeHandle(ref, () => ({
    takePicture: () => takePicture(video.current),
    // The browser asks by itself.
    refreshAuthorization: async () => {},
  }));

  const isLikeMirror = track?.getSettings().facingMode !== 'environment';
  return (
    <View style={style} {...pinch}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        onLoadedData={() => onStatusChange?.('ready')}
        style={{ ...filling, transform: isLikeMirror ? 'scaleX(-1)' : undefined }}
      />
    </View>
  );
}

const openCamera = (type: Native.CameraType) =>
  navigator.mediaDevices.getUserMedia({
    video: {
      facingMode: type === 'front' ? 'user' : 'environment',
      width: { ideal: 1920 },
      height: { ideal: 1080 },
    },
  });

type Range = { min: number; max: number };

/** Few browsers' cameras can do either; their types don't know of it. */
async function adjust(track: MediaStreamTrack, { zoom, torch }: { zoom: number; torch: boolean }) {
  const can = (track.getCapabilities?.() ?? {}) as { zoom?: Range; torch?: boolean };
  const wish: object = {
    ...(can.zoom && { zoom: can.zoom.min + zoom * (can.zoom.max - can.zoom.min) }),
    ...(can.torch && { torch }),
  };
  if (Object.keys(wish).length === 0) return;
  // A camera that has stopped meanwhile refuses, and needs no light.
  await track.applyConstraints({ advanced: [wish] }).catch(() => undefined);
}

async function takePicture(video: HTMLVideoElement | null) {
  const canvas = document.createElement('canvas');
  canvas.width = video?.videoWidth ?? 0;
  canvas.height = video?.videoHeight ?? 0;
  if (video) canvas.getContext('2d')?.drawImage(video, 0, 0);
  const picture = await new Promise<Blob | null>((resolve) => {
    canvas.toBlob(resolve, 'image/jpeg', QUALITY);
  });
  if (!picture) throw new Error('The camera gave no picture.');
  const uri = `${cacheFolder}${randomId()}.jpg`;
  await writeBytes(uri, new Uint8Array(await picture.arrayBuffer()));
  return { uri };
}

const filling = {
  display: 'block',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  touchAction: 'none', // else two fingers enlarge the page as well
} as const;
