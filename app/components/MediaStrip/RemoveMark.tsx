import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  /** The photo's place in the list, from 0. */
  index: number;
  size: number;
  iconSize: number;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The black mark at the corner of a photo that takes it away. */
export function RemoveMark({ index, size, iconSize, style, onPress }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      withFeedback
      deed="remove"
      accessibilityLabel={`${formatMessage(sharedMessages.delete)}: ${formatMessage(messages.photo, { number: index + 1 })}`}
      hitSlop={Layout.touchableHitSlop}
      style={[styles.mark, disc(size), style]}
      onPress={onPress}
    >
      <Icon name="close" size={iconSize} color={Theming.color.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    backgroundColor: 'black',
  },
});
