import { Card } from 'app/components/Card/Card';
import { Touchable } from 'app/components/Touchable/Touchable';

import { FindingItem, type FindingItemProps } from './FindingItem';
import { findingItemStyles } from './findingItemStyles';

interface Props {
  finding: FindingItemProps['finding'];
  onPress?: ((finding: FindingItemProps['finding']) => void) | null;
}

/** A finding among others on a grey page. */
export const FindingCard = ({ finding, onPress = null }: Props) => (
  <Touchable withDelay withFeedback onPress={() => onPress?.(finding)}>
    <Card style={findingItemStyles.cardContainer}>
      <FindingItem finding={finding} />
    </Card>
  </Touchable>
);
