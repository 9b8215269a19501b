import { useEffect, useState } from 'react';

import { keyOf } from 'app/components/withImagesManagement/useImagesManagement';
import { wantImage } from 'app/media/wantImage';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import { Reporter } from 'app/utils/reporter';

type Uris = Record<string, string | null>;

/** Where the full picture of each entry lies; null for one that can't be had, nothing for one on its way. */
export function useImageUris(images: ImageEntry[]): Uris {
  const [uris, setUris] = useState<Uris>({});

  useEffect(() => {
    // Each change of the list asks again: the file of a photo may have gone, or can be had by now.
    const stops = images.map((image) =>
      wantImage(image, undefined, (uri, error) => {
        if (error) Reporter.warn(`A photo can't be shown. Details: ${error}`);
        setUris((last) => ({ ...last, [keyOf(image)]: uri }));
      }),
    );
    return () => stops.forEach((stop) => stop());
  }, [images]);
  return uris;
}
