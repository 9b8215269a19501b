import { useLayoutEffect, useState } from 'react';
import { Modal as PlainModal, type ModalProps } from 'react-native';

import { isIOS } from './device';

/** A view above everything else. The phone's back button asks it to close. */
export function Modal(props: ModalProps) {
  const { visible = true } = props;
  const hasTurn = useTurn(visible);
  return <PlainModal {...props} visible={visible && hasTurn} />;
}

/** The longest that iOS takes to move one off the screen. */
const LEAVING_MS = 700;

/** Shows them, in the order in which they were opened; the first is on the screen. */
const line: (() => void)[] = [];

/**
 * iOS shows one at a time, and never shows one that opens while another is still there or on its way
 * out. Here that one waits.
 */
function useTurn(isWanted: boolean): boolean {
  const [hasTurn, setTurn] = useState(!isIOS);
  useLayoutEffect(() => {
    if (!isIOS || !isWanted) return;
    const leave = standInLine(() => setTurn(true));
    return () => {
      setTurn(false);
      leave();
    };
  }, [isWanted]);
  return hasTurn;
}

function standInLine(show: () => void): () => void {
  line.push(show);
  if (line.length === 1) show();
  return () => {
    const wasShown = line[0] === show;
    const leave = () => {
      line.splice(line.indexOf(show), 1);
      if (wasShown) line[0]?.();
    };
    if (wasShown) setTimeout(leave, LEAVING_MS);
    else leave();
  };
}
