import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { Animated, Modal as PlainModal, StyleSheet, type ModalProps } from 'react-native';

import { isIOS } from './device';

/** A view above everything else. The phone's back button asks it to close. */
export const Modal = isIOS ? ModalInTurn : PlainModal;

/** The longest that iOS takes to remove one from the screen, with an animation and without. */
const LEAVING_MS = 700;
const VANISHING_MS = 100;

/**
 * iOS shows one at a time, and never shows one that opens while another is still there or on its way
 * out: here that one waits. Nor does iOS close one that it is still fading in, as when something took
 * no time to load: here a transparent one is there at once, and its content fades in.
 */
function ModalInTurn({ visible = true, animationType, children, ...modal }: ModalProps) {
  const fades = modal.transparent === true && animationType === 'fade';
  const hasTurn = useTurn(visible, fades ? VANISHING_MS : LEAVING_MS);
  return (
    <PlainModal
      {...modal}
      animationType={fades ? 'none' : animationType}
      visible={visible && hasTurn}
    >
      {fades ? <FadingIn>{children}</FadingIn> : children}
    </PlainModal>
  );
}

function FadingIn({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: true }).start();
  }, [opacity]);
  return <Animated.View style={[styles.fill, { opacity }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Shows them, in the order in which they were opened; the first is on the screen. */
const line: (() => void)[] = [];

function useTurn(isWanted: boolean, leavingMs: number): boolean {
  const [hasTurn, setTurn] = useState(false);
  useLayoutEffect(() => {
    if (!isWanted) return;
    const leave = standInLine(() => setTurn(true), leavingMs);
    return () => {
      setTurn(false);
      leave();
    };
  }, [isWanted, leavingMs]);
  return hasTurn;
}

function standInLine(show: () => void, leavingMs: number): () => void {
  line.push(show);
  if (line.length === 1) show();
  return () => {
    const wasShown = line[0] === show;
    const leave = () => {
      line.splice(line.indexOf(show), 1);
      if (wasShown) line[0]?.();
    };
    if (wasShown) setTimeout(leave, leavingMs);
    else leave();
  };
}
