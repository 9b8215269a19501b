import { showAlert } from 'app/platform/alert';
import { Reporter, TESK_DELETE } from 'app/utils/reporter';

interface Question {
  title: string;
  message: string;
  confirm: string;
  cancel: string;
  /** What analytics gets to know of the item. */
  event: object;
  onConfirm: () => void;
}

/** The last question before an item is gone for everybody. */
export function askToDelete({ title, message, confirm, cancel, event, onConfirm }: Question): void {
  const report = (process: 'start' | 'confirm' | 'cancel') =>
    Reporter.track(TESK_DELETE, { process, status: 'success', ...event });
  report('start');
  showAlert(title, message, [
    {
      text: confirm,
      style: 'destructive',
      onPress: () => {
        report('confirm');
        onConfirm();
      },
    },
    { text: cancel, style: 'cancel', onPress: () => report('cancel') },
  ]);
}
