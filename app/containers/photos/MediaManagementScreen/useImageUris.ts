import { useEffect, useState } from 'react';

import { keyOf } from 'app/components/withImagesManagement/useImagesManagement';
import { Media } from 'app/media';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import { Reporter } from 'app/utils/reporter';

type Uris = Record<string, string | null>;

/** Where the full picture of each entry lies; null for one that can't be had, nothing for one on its way. */
export function useImageUris(images: ImageEntry[]): Uris {
  const [uris, setUris] = useState<Uris>({});

  useEffect(() => {
    for (const image of images) {
      // Each change of the list asks again: the file of a photo may have gone, or can be had by now.
      const found = (uri: string | null) => setUris((last) => ({ ...last, [keyOf(image)]: uri }));
      // Several askers share one download.
      Media.fetchImage(image).then(found, (error: unknown) => {
        Reporter.warn(`A photo can't be shown. Details: ${error}`);
        found(null);
      });
    }
  }, [images]);
  return uris;
}
