import { BackHandler } from 'react-native';

/** Hears Android's back button; the listener returns true when it has dealt with the press. */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
