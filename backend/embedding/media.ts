import type { MediaObject } from 'app/data/photos/types';
import type { Id } from 'app/utils/types';
import type { View } from '../view';

export function embedMedia({ db, host }: View, id: Id): MediaObject {
  const { url, provider, mimeType, fileExtension, resourceType, originalFileName } =
    db.media.get(id);
  return {
    id,
    url: url ?? `${host}/media/${id}`,
    provider,
    mimeType,
    fileExtension,
    resourceType,
    originalFileName,
  };
}

export const embedPhotos = (view: View, ids: Id[]): MediaObject[] =>
  ids.map((id) => embedMedia(view, id));
