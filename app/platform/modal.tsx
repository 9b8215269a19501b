import { useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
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
  const [hasTurn, noteSeen] = useTurn(visible, fades ? VANISHING_MS : LEAVING_MS);
  return (
    <PlainModal
      {...modal}
      animationType={fades ? 'none' : animationType}
      visible={visible && hasTurn}
      onShow={(event) => {
        noteSeen();
        modal.onShow?.(event);
      }}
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

interface Place {
  setTurn: (hasTurn: boolean) => void;
  isSeen?: boolean;
}

/** Those that are open, in the order in which they were opened. The first is on the screen. */
const line: Place[] = [];

/** One that isn't there by now belongs to a covered screen: nobody waits for it. */
const UNSEEN_MS = 1500;

function useTurn(isWanted: boolean, leavingMs: number) {
  const [hasTurn, setTurn] = useState(false);
  const place = useRef<Place>(undefined);
  useLayoutEffect(() => {
    if (!isWanted) return;
    const own: Place = { setTurn };
    place.current = own;
    line.push(own);
    if (line[0] === own) showFirst();
    return () => {
      place.current = undefined;
      setTurn(false);
      if (line[0] === own) setTimeout(() => leave(own), leavingMs);
      else leave(own);
    };
  }, [isWanted, leavingMs]);

  const noteSeen = () => {
    const own = place.current;
    if (!own) return;
    own.isSeen = true;
    if (!line.includes(own)) returnToFront(own);
  };
  return [hasTurn, noteSeen] as const;
}

function showFirst(): void {
  const first = line[0];
  if (!first) return;
  first.setTurn(true);
  setTimeout(() => line[0] === first && !first.isSeen && leave(first), UNSEEN_MS);
}

/** Its screen was uncovered, or the phone is slow: those that have opened since wait after all. */
function returnToFront(place: Place): void {
  const [first] = line;
  if (first && !first.isSeen) first.setTurn(false);
  line.unshift(place);
}

function leave(place: Place): void {
  const at = line.indexOf(place);
  if (at < 0) return;
  line.splice(at, 1);
  if (at === 0) showFirst();
}
