import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { FootBar } from 'app/components/FootBar/FootBar';
import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.ComposerBar', { send: 'Send' });

interface Props {
  /** What keeps the text from being sent. */
  problem?: string | false;
  above?: ReactNode;
  /** The field, with what stands before it. */
  children: ReactNode;
  below?: ReactNode;
  canSend: boolean;
  onSend: () => void;
}

const { blue, red, ui } = Theming.color;

/** The bar at the foot of a page in which something short is written and sent. */
export function ComposerBar({ problem, above, children, below, canSend, onSend }: Props) {
  const { formatMessage } = useIntl();
  return (
    <FootBar style={styles.bar}>
      {above}
      {!!problem && (
        <Typography role="alert" scale={SCALES.LABEL} color={red[300]}>
          {problem}
        </Typography>
      )}
      <View style={styles.row}>
        {children}
        <Touchable
          withFeedback
          disabled={!canSend}
          hitSlop={Layout.touchableHitSlop}
          aria-label={formatMessage(messages.send)}
          onPress={onSend}
        >
          <Icon name="send" size={24} color={canSend ? blue[300] : ui[300]} />
        </Touchable>
      </View>
      {below}
    </FootBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: Layout.scalableHeight(50),
    justifyContent: 'center',
    zIndex: 1, // what stands above may lie over the page
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.scalableHeight(16) },
});
