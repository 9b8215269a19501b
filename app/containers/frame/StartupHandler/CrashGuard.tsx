import { Component, type ReactNode } from 'react';

import { showAlert } from 'app/platform/alert';
import { IntlService } from 'app/utils/intlService';
import { Reporter } from 'app/utils/reporter';

import { messages } from './messages';
import { startAfresh } from './startAfresh';

/** Offers a fresh start when anything beneath it fails to render. */
export class CrashGuard extends Component<{ children: ReactNode }, { hasCrashed: boolean }> {
  state = { hasCrashed: false };
  private isAlertShown = false;

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  componentDidCatch(error: unknown): void {
    if (!this.isAlertShown) {
      this.isAlertShown = true;
      showCrashAlert();
    }
    Reporter.error(error);
  }

  render(): ReactNode {
    return this.state.hasCrashed ? null : this.props.children;
  }
}

function showCrashAlert(): void {
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(messages.crashTitle), formatMessage(messages.crashMessage), [
    { text: formatMessage(messages.restartButton), onPress: startAfresh },
  ]);
}
