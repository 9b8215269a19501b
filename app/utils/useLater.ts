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
