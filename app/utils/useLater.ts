import { startTransition, useEffect, useState } from 'react';

/**
 * False at first, true after this time: for what a screen can do without while it opens. Whatever
 * then appears is drawn in steps that touches and animations go before.
 */
export function useLater(milliseconds: number): boolean {
  const [isLater, setLater] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setLater(true)), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);
  return isLater;
}

/** Whether something is drawn by now: what is shown at once, the rest after it, and both for good. */
export function useTurnToDraw(isShown: boolean, milliseconds = 0): boolean {
  const isLater = useLater(milliseconds);
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  return wasShown || isLater;
}
