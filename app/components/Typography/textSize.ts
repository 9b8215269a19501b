import { PixelRatio } from 'react-native';

/** Whether the phone enlarges texts so far that what stands side by side wants more room. */
export const hasLargeTexts = () => PixelRatio.getFontScale() > 1.3;

/** What fits on one line isn't to be cut for somebody who has the phone enlarge its texts. */
export const enlargedLines = (lines: number | undefined) =>
  lines === 1 && PixelRatio.getFontScale() > 1 ? 2 : lines;
