import { Image as CachedImage, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

import { FITS, type PictureLook } from './pictureLook';
import { useDisplayUri } from './useDisplayUri';

interface Props extends PictureLook {
  /** An address or a local file; an empty one draws the box only. */
  path: string;
  onMissing?: () => void;
}

/** The platform's cached image view. */
export function Picture({ path, style, resizeMode = 'cover', tintColor, onMissing }: Props) {
  const uri = useDisplayUri(path, onMissing);
  return (
    <CachedImage
      testID="image__picture"
      source={uri ? { uri } : null}
      recyclingKey={path}
      cachePolicy={uri?.startsWith('file:') ? 'memory' : 'disk'} // a file is on the disk already
      contentFit={FITS[resizeMode]}
      tintColor={tintColor || undefined}
      style={style as StyleProp<ImageStyle>}
      onError={onMissing}
    />
  );
}
