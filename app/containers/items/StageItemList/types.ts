import type { ReactNode } from 'react';

import type { MaterialGlyph } from 'app/components/Icon/Icon';

interface StageItemContent {
  /** Unique within a list. */
  key: string;
  /** Heads the row with a band. */
  label?: string;
  /** Ticks the band. */
  stageComplete?: boolean;
  title?: string;
  /** For a value that bears its own title. */
  hideTitle?: boolean;
  /** Makes the title small and the text big. */
  titleIcon?: MaterialGlyph | null;
  titleIconColor?: string;
  titleIconBackgroundColor?: string;
  /** Stands at the right end of the title's line all the same. */
  titleLeft?: ReactNode;
  text?: string;
  /** Under the text, beside a title with an icon only. */
  subText?: string;
  renderValue?: ReactNode;
  /** The value takes presses of its own. */
  isValueControl?: boolean;
  disabled?: boolean;
  /** Closes the row with a band, an empty one too. */
  footer?: string | null;
}

interface PlainItem {
  radioGroup?: undefined;
  checkValue?: undefined;
  onPress?: () => void;
}

interface ChoiceItem {
  radioGroup: { key: string; title: string }[];
  /** The key of the chosen answer. */
  checkValue?: string;
  /** Gets the key of the answer that was pressed. */
  onPress?: (key: string) => void;
}

export type StageItem = StageItemContent & (PlainItem | ChoiceItem);
