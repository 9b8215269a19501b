import { BackHandler } from 'react-native';

/**
 * Hears Android's back button. Who listens last is asked first; the listener returns true when it
 * has dealt with the press.
 */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** For browsers, which must know beforehand how often the first listener can still go back. */
export function announceStepsBack(_steps: number): void {}
