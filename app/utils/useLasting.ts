import { useEffect, useState } from 'react';

/** True once something has gone on for this time: what is over sooner should change no screen. */
export function useLasting(goesOn: boolean, milliseconds: number): boolean {
  const [hasLasted, setLasted] = useState(false);
  useEffect(() => {
    if (!goesOn) return;
    const timer = setTimeout(() => setLasted(true), milliseconds);
    return () => {
      clearTimeout(timer);
      setLasted(false);
    };
  }, [goesOn, milliseconds]);
  return goesOn && hasLasted;
}
