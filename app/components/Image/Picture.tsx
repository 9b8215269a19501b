import { Image as CachedImage, type ImageStyle } from 'expo-image';
import type { StyleProp, ViewStyle } from 'react-native';

import { useDisplayUri } from './useDisplayUri';

export interface PictureLook {
  style?: StyleProp<ViewStyle>;
  resizeMode?: keyof typeof FITS;
  /** Laid over the picture's visible pixels. */
  tintColor?: string;
}

interface Props extends PictureLook {
  /** An address or a local file; an empty one draws the box only. */
  path: string;
  onMissing?: () => void;
}

const FITS = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
} as const;

/** The platform's cached image view. */
export function Picture({ path, style, resizeMode = 'cover', tintColor, onMissing }: Props) {
  const uri = useDisplayUri(path, onMissing);
  return (
    <CachedImage
      testID="image__picture"
      source={uri ? { uri } : null}
      recyclingKey={path}
      contentFit={FITS[resizeMode]}
      tintColor={tintColor || undefined}
      style={style as StyleProp<ImageStyle>}
      onError={onMissing}
    />
  );
}
