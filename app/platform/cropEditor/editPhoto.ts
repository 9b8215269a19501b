import { observable } from '../observable';

/** `image` is the file that the editor wrote. */
export type EditedPhoto = { image: string };

export class PhotoEditorError extends Error {}

export type PhotoEdit = {
  path: string;
  finish: (photo: EditedPhoto | null) => void;
  fail: (error: PhotoEditorError) => void;
};

/** What `PhotoEditorHost` shows now. */
export const currentEdit = observable<PhotoEdit | null>(null);

/** Opens the app's own editor. Null when the user leaves without saving. */
export function editPhoto(path: string): Promise<EditedPhoto | null> {
  return new Promise((resolve, reject) => {
    // A second call takes the place of the first, whose caller must not wait for ever.
    currentEdit.get()?.finish(null);
    currentEdit.set({ path, finish: resolve, fail: reject });
  });
}
