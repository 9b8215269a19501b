import { useRef } from 'react';

const PAUSE_MS = 500;

/** Calls once per pause in typing, with the last value; also when the screen has closed meanwhile. */
export function useDebounced<Value>(call: (value: Value) => void): (value: Value) => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (value) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => call(value), PAUSE_MS);
  };
}
