import { useIntl } from 'react-intl';

import { AppValues } from 'app/utils/appValues';
import type { Category } from 'app/utils/types';

import { Chips } from './Chips';

/** The ways in which an item benefits the company. */
export function CategoryChips({ categories }: { categories: readonly Category[] }) {
  const { formatMessage } = useIntl();
  const labels = categories.map((category) => {
    // The back end may know more of them than this app.
    const label = AppValues.categoriesMessages[category];
    return label ? formatMessage(label) : category;
  });
  return <Chips values={labels} />;
}
