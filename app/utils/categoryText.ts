import type { IntlShape } from 'react-intl';

import { AppValues } from './appValues';
import type { Category } from './types';

/** The back end may know more categories than this app; such a one reads as it is called there. */
export function categoryText(category: Category, { formatMessage }: IntlShape): string {
  const label = AppValues.categoriesMessages[category];
  return label ? formatMessage(label) : category;
}
