import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { messages } from 'app/components/Header/messages';
import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  title: string;
  onBack: () => void;
  disabled?: boolean;
  testID: string;
}

export function SignInHeader({ title, onBack, disabled = false, testID }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <Touchable
        withFeedback
        testID={testID}
        accessibilityLabel={formatMessage(messages.back)}
        disabled={disabled}
        hitSlop={Layout.touchableHitSlop}
        style={disabled && styles.disabled}
        onPress={onBack}
      >
        <Icon name="arrow-back" size={24} color={Theming.color.white} />
      </Touchable>
      <Typography
        scale={SCALES.SUBTITLE2}
        color={Theming.color.white}
        accessibilityRole="header"
        style={styles.title}
      >
        {title}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: Layout.scalableHeight(56),
    marginBottom: Layout.scalableHeight(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableHeight(16),
  },
  disabled: { opacity: 0.5 },
  title: { flexShrink: 1 },
});
