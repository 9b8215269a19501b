import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from 'app/components/Card/Card';
import { Icon, type CommunityGlyph } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { BannerActions, onlyAction, type BannerAction } from './BannerActions';

interface Props {
  visible: boolean;
  message: string;
  iconName: CommunityGlyph;
  title?: string;
  badgeColor?: string;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  actions?: BannerAction[];
  /** Opens what the banner tells of. */
  onPress?: () => void;
}

const NO_ACTIONS: BannerAction[] = [];

/** Tells of a state of the whole view. */
export function Banner({
  visible,
  message,
  iconName,
  title = '',
  badgeColor = Theming.color.ui[200],
  iconColor = Theming.color.ui[900],
  style,
  actions = NO_ACTIONS,
  onPress,
}: Props) {
  if (!visible) return null;
  const action = onlyAction(actions);
  return (
    <Card style={[styles.banner, style]}>
      <Touchable
        withFeedback
        withDelay
        // The action below is what a screen reader and the keyboard reach.
        {...(!onPress && { accessible: false, tabIndex: -1 as const })}
        disabled={!action && !onPress}
        style={styles.body}
        onPress={onPress ?? (action && (() => action.onPress()))}
      >
        <View style={[styles.badge, { backgroundColor: badgeColor }]}>
          <Icon family="community" name={iconName} size={18} color={iconColor} />
        </View>
        <Typography scale={SCALES.BODY3} style={styles.text}>
          {title !== '' && (
            <Typography scale={SCALES.BODY3} style={styles.title}>
              {`${title} `}
            </Typography>
          )}
          {message}
        </Typography>
        {onPress && (
          <Icon
            family="community"
            name="chevron-right"
            size={24}
            color={Theming.color.ui[500]}
            style={styles.arrow}
          />
        )}
      </Touchable>
      <BannerActions actions={actions} scale={SCALES.BUTTON} style={styles.actions} />
    </Card>
  );
}

const styles = StyleSheet.create({
  banner: { padding: Layout.scalableHeight(16), backgroundColor: Theming.color.white },
  body: { flexDirection: 'row', alignItems: 'center' },
  badge: {
    ...disc(40),
    marginRight: Layout.scalableHeight(16),
  },
  text: { flexShrink: 1, maxWidth: '75%' },
  title: { ...typeface('Inter-Bold') },
  arrow: { marginLeft: 'auto' },
  actions: { marginTop: Layout.scalableHeight(20) },
});
