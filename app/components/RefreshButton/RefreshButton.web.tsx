import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import type { Props } from './RefreshButton';

const COLOR = Theming.color.ui[700];

/** Browsers have no gesture for it: this stands at the top of what can be refreshed. */
export function RefreshButton({ disabled = false, onRefresh }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      withFeedback
      disabled={disabled}
      onPress={onRefresh}
      style={[styles.button, disabled && styles.dimmed]}
    >
      <Icon name="refresh" size={20} color={COLOR} />
      <Typography scale={SCALES.LABEL} color={COLOR}>
        {formatMessage(messages.refresh)}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: Layout.scalableHeight(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.scalableHeight(4),
  },
  dimmed: { opacity: 0.5 },
});
