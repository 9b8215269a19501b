import { Touchable } from 'app/components/Touchable/Touchable';

import { FindingItem, type FindingItemProps } from './FindingItem';
import { findingItemStyles } from './findingItemStyles';

interface Props extends FindingItemProps {
  onPress?: (finding: FindingItemProps['finding']) => void;
}

/** A row of a list of findings. */
export function FindingListItem({ onPress, ...item }: Props) {
  return (
    <Touchable
      withDelay
      withFeedback
      style={findingItemStyles.listItemContainer}
      onPress={() => onPress?.(item.finding)}
    >
      <FindingItem {...item} />
    </Touchable>
  );
}
