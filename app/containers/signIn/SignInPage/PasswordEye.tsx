import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.PasswordInput', {
  showPassword: 'Show password',
  hidePassword: 'Hide password',
});

interface Props {
  isVisible: boolean;
  onPress: () => void;
  testID?: string;
}

/** At the end of a password's field: shows and hides what is typed. */
export function PasswordEye({ isVisible, onPress, testID }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={formatMessage(isVisible ? messages.hidePassword : messages.showPassword)}
      style={styles.eye}
      onPress={onPress}
    >
      <Icon
        name={isVisible ? 'visibility' : 'visibility-off'}
        size={24}
        color={Theming.color.ui[500]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  eye: { alignSelf: 'stretch', justifyContent: 'center', padding: Layout.scalableHeight(12) },
});
