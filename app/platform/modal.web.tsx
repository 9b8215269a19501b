import { useEffect, useEffectEvent } from 'react';
import { Modal as PlainModal, type ModalProps } from 'react-native';

import { onBackButton } from './backButton';

/** A browser's back button would change the screens below, unseen. */
export function Modal(props: ModalProps) {
  const { visible = true, onRequestClose } = props;
  return (
    <>
      <PlainModal {...props} />
      {visible && <BackButton onBack={() => onRequestClose?.({} as never)} />}
    </>
  );
}

function BackButton({ onBack }: { onBack: () => void }) {
  const answer = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => onBackButton(() => answer()), []);
  return null;
}
