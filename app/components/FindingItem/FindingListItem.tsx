import { View } from 'react-native';

import { FindingItem, type FindingItemProps } from './FindingItem';
import { findingItemStyles } from './findingItemStyles';

/** A row of a list of findings. */
export const FindingListItem = (item: FindingItemProps) => (
  <View style={findingItemStyles.listItemContainer}>
    <FindingItem {...item} />
  </View>
);
