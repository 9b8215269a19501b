import { PixelRatio } from 'react-native';

/** What fits on one line isn't to be cut for somebody who has the phone enlarge its texts. */
export const enlargedLines = (lines: number | undefined) =>
  lines === 1 && PixelRatio.getFontScale() > 1 ? 2 : lines;
