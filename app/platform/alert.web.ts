import type * as Native from './alert';
import { shownButtons, type ShownButton } from './alertButton';
import { onBackButton } from './backButton';
import { isMeant } from './presses';

interface Alert {
  title: string;
  message?: string;
  buttons: ShownButton[];
}

const STYLES = 'alert-styles';

const waiting: Alert[] = [];
let isOpen = false;

/**
 * Stands in the page beside the app, not in its component tree: an alert must show even when that
 * tree has crashed. A second alert waits until the first is answered.
 */
export const showAlert: typeof Native.showAlert = (title, message, buttons = []) => {
  waiting.push({ title, message, buttons: shownButtons(buttons) });
  if (!isOpen) openNext();
};

function openNext(): void {
  const alert = waiting.shift();
  isOpen = alert !== undefined;
  if (!alert) return;

  if (!document.getElementById(STYLES)) {
    document.head.append(element('style', { id: STYLES }, css));
  }
  // While the press is still being handled: Safari lets no answer open a window after that.
  const dialog = createDialog(alert, ({ onPress }) => {
    dialog.close();
    dialog.remove();
    letBackButtonGo();
    try {
      onPress?.();
    } finally {
      openNext();
    }
  });
  // Else a browser's back button would close the screen below, which the question may be about.
  const letBackButtonGo = onBackButton(() => true);
  // Browsers close a dialog at the second Escape in a row, whatever the page says.
  dialog.addEventListener('close', () => dialog.isConnected && dialog.showModal());
  document.body.append(dialog);
  const isWriting = document.activeElement?.matches('input, textarea');
  dialog.showModal();
  // Else the next blank of somebody who types would press a button that they haven't seen yet.
  if (isWriting) dialog.focus();
}

function createDialog(
  { title, message, buttons }: Alert,
  onAnswer: (button: ShownButton) => void,
): HTMLDialogElement {
  const dialog = element('dialog', {
    role: 'alertdialog',
    'aria-labelledby': 'alert-title',
    tabindex: '-1',
  });
  const card = element('div', { class: 'card' });
  card.append(element('h2', { id: 'alert-title' }, title));
  if (message) {
    dialog.setAttribute('aria-describedby', 'alert-message');
    card.append(element('p', { id: 'alert-message' }, message));
  }

  const row = element('div', { class: 'buttons' });
  const focused = safestOf(buttons);
  for (const button of buttons) {
    const { text, style = 'default' } = button;
    const shown = element('button', { type: 'button', class: style }, text);
    shown.autofocus = button === focused;
    row.append(shown);
  }
  card.append(row);
  dialog.append(card);

  // The screen below has keys of its own: Escape would close one of its windows.
  dialog.addEventListener('keydown', (event) => {
    event.stopPropagation();
    // Held since before the alert came up, or since the last one, which it has answered.
    if (event.repeat && event.key === 'Enter') event.preventDefault();
  });
  dialog.addEventListener('keyup', (event) => event.stopPropagation());
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  const since = Date.now();
  dialog.addEventListener('click', (press) => {
    if (!isMeant(press, dialog, since)) return;
    const answer = buttons[[...row.children].indexOf(press.target as Element)];
    if (answer) onAnswer(answer);
  });
  return dialog;
}

/** The button that a hasty Enter presses: never one that destroys something, if there is another. */
function safestOf(buttons: ShownButton[]): ShownButton | undefined {
  const harmless = buttons.filter(({ style }) => style !== 'destructive');
  const isRisky = harmless.length < buttons.length;
  return (isRisky && harmless.find(({ style }) => style === 'cancel')) || harmless.at(-1);
}

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Record<string, string>,
  text = '',
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag);
  Object.entries(attributes).forEach(([name, value]) => made.setAttribute(name, value));
  made.textContent = text;
  return made;
}

const css = `
dialog[role=alertdialog] {
  width: min(calc(100vw - 48px), 360px); max-height: calc(100dvh - 48px); margin: auto; padding: 0;
  overflow: hidden; border: 0; outline: 0; border-radius: 8px; background: #FFFFFF; color: #2D3748;
  box-shadow: 0 12px 32px rgb(0 0 0 / 30%); font: 16px/24px Inter, system-ui, sans-serif;
  font-synthesis: none;
}
dialog[role=alertdialog]::backdrop {
  max-width: var(--app-width); margin: 0 auto; background: rgb(0 0 0 / 50%);
}
dialog[role=alertdialog] .card {
  display: flex; flex-direction: column; box-sizing: border-box; max-height: calc(100dvh - 48px);
  padding: 24px 8px 8px;
}
dialog[role=alertdialog] h2 {
  margin: 0 16px 8px; color: #1A202C; font: bold 18px/24px Inter, system-ui, sans-serif;
  overflow-wrap: anywhere;
}
dialog[role=alertdialog] p {
  margin: 0 16px 8px; overflow: auto; overflow-wrap: anywhere; white-space: pre-line;
}
dialog[role=alertdialog] .buttons {
  display: flex; flex: none; flex-wrap: wrap; justify-content: flex-end; margin-top: 8px;
}
dialog[role=alertdialog] button {
  min-width: 64px; min-height: 48px; padding: 8px 16px; border: 0; border-radius: 4px;
  background: none; color: #167DEC; font: bold 16px/20px Inter, system-ui, sans-serif;
  cursor: pointer;
}
dialog[role=alertdialog] button.cancel { color: #4A5568; }
dialog[role=alertdialog] button.destructive { color: #E12E2D; }
dialog[role=alertdialog] button:is(:hover, :active) { background: #EDF2F7; }
dialog[role=alertdialog] button:focus-visible { outline: 2px solid #167DEC; outline-offset: -2px; }
`;
