import { useEffect, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { mediaObject } from 'app/components/propShapes';
import { UriImage } from 'app/components/UriImage/UriImage';
import { photoByIdFactory } from 'app/data/photos/selectors';
import type { MediaObject } from 'app/data/photos/types';
import { ImagePlaceholderIllustration } from 'app/illustrations/ImagePlaceholderIllustration';
import { Media } from 'app/media';
import type { ImageSize } from 'app/media/sdk/resources';
import { wantImage } from 'app/media/wantImage';
import { Picture } from 'app/platform/picture/Picture';
import type { PictureLook } from 'app/platform/picture/pictureLook';
import { useShallowEqualSelector } from 'app/state/hooks';
import { Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';

interface Props extends PictureLook {
  /** A stored file or its id, a local file, or a picture's address. */
  image: mediaObject | string | null | undefined;
  /** Without one the file as it is stored. */
  size?: ImageSize;
  /** Drawn when the picture can't be had. */
  fallbackRender?: ReactElement;
}

/** Draws a stored picture from its copy on the device, which it has made when there is none. */
export function Image({ image, size, fallbackRender, style, ...look }: Props) {
  const id = typeof image === 'string' ? image : image?.id;
  // The file of a photo goes once the back end has it, but a screen may still hold its path.
  const [lostFile, setLostFile] = useState<string | null>(null);
  const [photoById] = useState(photoByIdFactory);
  const photo = useShallowEqualSelector((state) => {
    if (!id) return undefined;
    return id === lostFile ? Media.selectors.sentPhoto(state, id) : photoById(state, id);
  });
  const copy = useShallowEqualSelector((state) => {
    const copyIn = (wanted?: ImageSize) =>
      Media.selectors.localPathByMediaObject(state, photo, wanted);
    return copyIn(size) ?? copyIn(); // what was sent from here may lie here in full size only
  });
  // The system may have emptied the folder of the copies.
  const [lostCopy, setLostCopy] = useState<string | null>(null);

  if (photo && (!copy || copy === lostCopy)) {
    return (
      <Download
        key={`${photo.id} ${size}`}
        photo={photo}
        size={size}
        brokenCopy={copy}
        fallbackRender={fallbackRender}
        style={style}
      />
    );
  }
  const path = copy ?? (typeof image === 'string' ? image : '');
  if (/^https?:/.test(path)) {
    return <UriImage {...look} config={{ uri: path }} style={[styles.picture, style]} />;
  }
  return (
    <Picture
      {...look}
      path={path.includes('/') ? path : ''}
      style={[styles.picture, style]}
      onMissing={() => (copy ? setLostCopy(copy) : setLostFile(path))}
    />
  );
}

interface DownloadProps extends Pick<Props, 'size' | 'fallbackRender' | 'style'> {
  photo: MediaObject;
  brokenCopy: string | null;
}

/** Stands in the picture's place until its copy is there; the new copy makes `Image` draw it. */
function Download({ photo, size, brokenCopy, fallbackRender, style }: DownloadProps) {
  const [state, setState] = useState<'loading' | 'failed' | 'unavailable'>('loading');

  useEffect(() => {
    let isReported = false;
    return wantImage(photo, { size }, (path, reason) => {
      const isBroken = path && path === brokenCopy;
      const error = isBroken ? new Error(`The file ${path} is no picture`) : reason;
      if (error && !isReported) Reporter.error(error);
      isReported ||= Boolean(error);
      setState(error ? 'failed' : 'unavailable');
    });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- it starts anew with another id or size
  }, []);

  if (state === 'loading') {
    return <View style={[styles.loading, style]} testID="image__loading" />;
  }
  if (state === 'unavailable') return <View style={[styles.picture, style]} />;
  return (
    fallbackRender ?? (
      <View style={[styles.box, style]} testID="image__failed">
        <ImagePlaceholderIllustration
          width="100%"
          height="100%"
          preserveAspectRatio="xMidYMid slice"
        />
      </View>
    )
  );
}

const box = { width: '100%', height: '100%' } as const;

const styles = StyleSheet.create({
  box,
  loading: { ...box, backgroundColor: Theming.color.ui[200] },
  picture: { ...box, backgroundColor: Theming.color.ui[300] },
});
