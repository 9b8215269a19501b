/*
 * Connects the currentEdit store to the screen: an edit set there opens the editor in a modal, and
 * its outcome goes back through that edit's finish or fail. Both ways empty the store first, which
 * takes the modal away.
 */
import { useSyncExternalStore } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Modal } from '../modal';
import { CropEditor, type Labels } from './CropEditor';
import { currentEdit, PhotoEditorError } from './editPhoto';

/** Draws the app's own photo editor while one is open. The app has one, anywhere in its tree. */
export function PhotoEditorHost({ labels }: { labels: Labels }) {
  // Keyed by path below, so another photo starts with fresh state instead of the last one's box
  // and strokes.
  const edit = useSyncExternalStore(currentEdit.subscribe, currentEdit.get);
  if (!edit) return null;

  const close = () => currentEdit.set(null);
  const finish = (image: string | null) => {
    close();
    edit.finish(image === null ? null : { image });
  };
  // The original error stays available as the cause, while callers get one error type.
  const fail = (cause: unknown) => {
    close();
    edit.fail(new PhotoEditorError('The photo could not be edited.', { cause }));
  };
  return (
    <Modal visible animationType="fade" statusBarTranslucent onRequestClose={() => finish(null)}>
      <SafeAreaProvider>
        <CropEditor
          key={edit.path}
          path={edit.path}
          labels={labels}
          onFinish={finish}
          onFail={fail}
        />
      </SafeAreaProvider>
    </Modal>
  );
}
