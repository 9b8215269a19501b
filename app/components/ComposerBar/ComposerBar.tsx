import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { FootBar } from 'app/components/FootBar/FootBar';
import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { useAnnouncement } from 'app/platform/announcement';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.ComposerBar', { send: 'Send' });

interface Props {
  /** What keeps the text from being sent. */
  problem?: string | false;
  /** Floats over the page, its foot on the bar. */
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
  useAnnouncement(problem);
  return (
    // Always a view of its own: moved from one to another, the field would lose the keyboard.
    <View collapsable={false} style={[styles.place, !!above && styles.reachingUp]}>
      {!!above && <View style={styles.above}>{above}</View>}
      <FootBar style={styles.bar}>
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
    </View>
  );
}

const roomAbove = Layout.scalableHeight(232);

const styles = StyleSheet.create({
  bar: {
    minHeight: Layout.scalableHeight(50),
    justifyContent: 'center',
  },
  place: { zIndex: 1 },
  // Android scrolls only what lies within the views around it.
  reachingUp: { marginTop: -roomAbove, pointerEvents: 'box-none' },
  above: { height: roomAbove, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.scalableHeight(16) },
});
