import { useEffect, useEffectEvent } from 'react';
import { Modal as PlainModal, type ModalProps } from 'react-native';

import { onBackButton } from './backButton';

/**
 * A browser's back button would change the screens below, unseen. The library hears Escape only once a
 * modal has come in fully: here both work from the first moment on.
 */
export function Modal({ onRequestClose, ...modal }: ModalProps) {
  const { visible = true } = modal;
  return (
    <>
      <PlainModal {...modal} />
      {visible && <WaysBack onBack={() => onRequestClose?.({} as never)} />}
    </>
  );
}

/** The last is on top. */
const open: (() => void)[] = [];

/** A sheet below hears the key go down, and has to find the modal there still. An alert hears it alone. */
let isPressed = false;
document.addEventListener('keydown', ({ key }) => {
  isPressed = key === 'Escape';
});
document.addEventListener('keyup', () => {
  if (isPressed) open.at(-1)?.();
  isPressed = false;
});

function WaysBack({ onBack }: { onBack: () => void }) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    const back = () => goBack();
    open.push(back);
    const stopListening = onBackButton(() => {
      back();
      return true;
    });
    return () => {
      stopListening();
      open.splice(open.indexOf(back), 1);
    };
  }, []);
  return null;
}
