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

/** Until the photo is back in its list, and the editor off the screen. */
const LEAVING_MS = 500;

/** Does this once no photo is being edited: the editor covers everything that would open. */
export function afterEditing(act: () => void): void {
  if (!currentEdit.get()) {
    act();
    return;
  }
  const stop = currentEdit.subscribe(() => {
    if (currentEdit.get()) return;
    stop();
    setTimeout(act, LEAVING_MS);
  });
}
