import { Card } from 'app/components/Card/Card';

import { FindingItem, type FindingItemProps } from './FindingItem';
import { findingItemStyles } from './findingItemStyles';

/** A finding among others on a grey page. */
export const FindingCard = (item: Omit<FindingItemProps, 'showStatus'>) => (
  <Card style={findingItemStyles.cardContainer}>
    <FindingItem {...item} />
  </Card>
);
