/*
 * Finds a category's label in AppValues.categoriesMessages through labelOf, with the intl its
 * caller supplies.
 */
import type { IntlShape } from 'react-intl';

import { AppValues } from './appValues';
import { labelOf } from './labelOf';
import type { Category } from './types';

export const categoryText = (category: Category, intl: IntlShape): string =>
  labelOf(AppValues.categoriesMessages, category, intl);
