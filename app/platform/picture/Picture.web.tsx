import { StyleSheet, View } from 'react-native';

import { pictureFrom } from './cachedPictures.web';
import type * as Native from './Picture';
import { FITS } from './pictureLook';
import { useDisplayUri } from './useDisplayUri';

/** With nothing more around each picture long lists scroll smoothly. */
export const Picture: typeof Native.Picture = ({
  path,
  style,
  resizeMode = 'cover',
  tintColor,
  onMissing,
}) => {
  const uri = useDisplayUri(path, onMissing, pictureFrom);
  return (
    <View testID="image__picture" style={[style, styles.box]}>
      {uri && (
        <img
          key={uri} // else the last picture would stay until this one is there
          src={uri}
          alt=""
          decoding="async"
          draggable={false}
          onError={({ currentTarget }) => {
            currentTarget.style.visibility = 'hidden'; // else the browser draws a torn picture
            onMissing?.();
          }}
          style={{ ...fill, objectFit: FITS[resizeMode], ...(tintColor && silhouette(tintColor)) }}
        />
      )}
    </View>
  );
};

const fill = { display: 'block', width: '100%', height: '100%' } as const;

/** The picture lies beside its box; only its coloured shadow falls into it. */
const silhouette = (color: string) => ({
  transform: 'translateX(-9999px)',
  filter: `drop-shadow(9999px 0 ${color})`,
});

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
