import { StyleSheet, View } from 'react-native';

import { BannerActions, onlyAction, type BannerAction } from 'app/components/Banner/BannerActions';
import { Icon, type MaterialGlyph } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  message: string;
  /** Stands right before the message, so it brings its own punctuation. */
  title?: string;
  icon?: MaterialGlyph | '';
  backgroundColor?: string;
  actions?: BannerAction[];
}

const NO_ACTIONS: BannerAction[] = [];
const { white } = Theming.color;

/** Tells inside a form what is missing or not allowed. */
export function InfoBanner({
  message,
  title = '',
  icon = '',
  backgroundColor = Theming.color.blue[300],
  actions = NO_ACTIONS,
}: Props) {
  const action = onlyAction(actions);
  const style = [styles.banner, { backgroundColor }];
  const content = (
    <>
      <View style={styles.body}>
        {icon !== '' && (
          <View style={styles.icon}>
            <Icon name={icon} size={24} color={white} />
          </View>
        )}
        <Typography scale={SCALES.LABEL} color={white} style={styles.text}>
          {title}
          {message}
        </Typography>
      </View>
      <BannerActions actions={actions} scale={SCALES.BODY2} color={white} style={styles.actions} />
    </>
  );
  // Not a disabled touchable: the buttons inside would count as disabled too.
  if (actions.length > 1) return <View style={style}>{content}</View>;
  return (
    <Touchable
      withFeedback
      withDelay
      accessible={false}
      tabIndex={-1}
      style={style}
      onPress={action && (() => action.onPress())}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(12),
    borderRadius: Layout.scalableHeight(4),
  },
  body: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: Layout.scalableHeight(12) },
  text: { flex: 1 },
  actions: { marginTop: Layout.scalableHeight(16) },
});
