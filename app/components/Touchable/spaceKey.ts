import type { PressableProps } from 'react-native';

/** Phones press what is focused themselves. */
export const spaceKey = (_: PressableProps): PressableProps => ({});
