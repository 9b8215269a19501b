import type { TextStyle } from 'react-native';

export type Typeface = 'Inter-Regular' | 'Inter-Medium' | 'Inter-SemiBold' | 'Inter-Bold';

/** Phones hold the typefaces in their native projects (`app.config.ts`): no text waits for them. */
export function loadTypefaces(): void {}

/** What a text's style takes to be drawn in it. A phone would look for a bolder one beside a weight. */
export const typeface = (name: Typeface): Pick<TextStyle, 'fontFamily' | 'fontWeight'> => ({
  fontFamily: name,
});
