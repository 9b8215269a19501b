import { use, type Context } from 'react';
import { ScrollView } from 'react-native';

/** React Native hands it to its own lists; its types leave it out. */
const Surroundings: Context<{ horizontal: boolean } | null> = (ScrollView as any).Context;

/** Whether what lies around scrolls down: what grows with its content can be as high as it likes. */
export const useIsInScrollView = (): boolean => use(Surroundings)?.horizontal === false;
