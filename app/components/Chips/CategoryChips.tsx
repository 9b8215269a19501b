import { useIntl } from 'react-intl';

import { categoryText } from 'app/utils/categoryText';
import type { Category } from 'app/utils/types';

import { Chips } from './Chips';

/** The ways in which an item benefits the company. */
export function CategoryChips({ categories }: { categories: readonly Category[] }) {
  const intl = useIntl();
  return <Chips values={categories.map((category) => categoryText(category, intl))} />;
}
