import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

export interface BottomBarProps {
  /** Null: a text of any length, without a counter. */
  maxLength?: number | null;
  canAddMedia?: boolean;
  onAddImage?: (() => void) | null;
  /** How many items like this one were found. */
  totalMatches?: number;
  isLoadingMatches?: boolean;
  onMatchesPress?: (() => void) | null;
}

export function BottomBar({
  length,
  maxLength,
  canAddMedia = false,
  onAddImage,
  totalMatches = 0,
  isLoadingMatches = false,
  onMatchesPress,
}: BottomBarProps & { length: number }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.bar}>
      {canAddMedia && (
        <Touchable
          withFeedback
          testID="add-image"
          accessibilityLabel={formatMessage(messages.addImage)}
          style={styles.add}
          onPress={() => onAddImage?.()}
        >
          <Icon name="add-a-photo" size={24} color={Theming.color.ui[500]} />
        </Touchable>
      )}
      <View style={styles.right}>
        {isLoadingMatches && <ActivityIndicator size="small" color={Theming.color.blue[300]} />}
        {totalMatches > 0 && !isLoadingMatches && (
          <Touchable
            withFeedback
            testID="matches"
            accessibilityLabel={formatMessage(messages.similarItems, { totalMatches })}
            hitSlop={Layout.touchableHitSlop}
            onPress={() => onMatchesPress?.()}
          >
            <Icon
              family="community"
              name="lightbulb-on-outline"
              size={24}
              color={Theming.color.ui[700]}
            />
            <View style={styles.badge}>
              <Typography
                scale={SCALES.LABEL}
                color={Theming.color.white}
                maxFontSizeMultiplier={1.2}
                style={styles.count}
              >
                {totalMatches > 9 ? formatMessage(messages.maxMatches) : totalMatches}
              </Typography>
            </View>
          </Touchable>
        )}
        {!!maxLength && (
          <Typography scale={SCALES.LABEL} color={Theming.color.ui[700]}>
            {`${length}/${maxLength}`}
          </Typography>
        )}
      </View>
    </View>
  );
}

const addSize = Layout.scalableHeight(40);
const badgeSize = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  bar: {
    height: Layout.scalableHeight(56),
    paddingHorizontal: Layout.scalableHeight(16),
    flexDirection: 'row',
    alignItems: 'center',
  },
  add: {
    width: addSize,
    height: addSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: Theming.color.ui[400],
    borderRadius: Layout.scalableHeight(4),
  },
  right: {
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableHeight(16),
  },
  badge: {
    position: 'absolute',
    top: -badgeSize / 2,
    left: badgeSize,
    minWidth: badgeSize,
    height: badgeSize,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: badgeSize / 2,
    backgroundColor: Theming.color.red[300],
  },
  count: { fontSize: Layout.scalableHeight(10), lineHeight: badgeSize },
});
