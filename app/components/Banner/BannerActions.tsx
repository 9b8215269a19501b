import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from 'app/components/Touchable/Touchable';
import { Typography, type Scale } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';

export interface BannerAction {
  /** Different from those of the banner's other actions. */
  text: string;
  onPress: () => void;
}

interface Props {
  actions: BannerAction[];
  scale: Scale;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The buttons under a banner's text. */
export function BannerActions({ actions, scale, color, style }: Props) {
  if (actions.length === 0) return null;
  return (
    <View style={[styles.row, style]}>
      {actions.map(({ text, onPress }) => (
        <Touchable
          key={text}
          withFeedback
          hitSlop={hitSlop}
          style={styles.button}
          onPress={() => onPress()}
        >
          <Typography scale={scale} color={color} textAlign="right" style={styles.text}>
            {text}
          </Typography>
        </Touchable>
      ))}
    </View>
  );
}

/** The body of a banner answers for its only action; several have a button each. */
export const onlyAction = (actions: BannerAction[]): BannerAction | undefined =>
  actions.length === 1 ? actions[0] : undefined;

const hitSlop = Layout.scalableHeight(13);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    rowGap: Layout.scalableHeight(16),
    columnGap: Layout.scalableHeight(24),
  },
  button: { maxWidth: '100%' },
  text: { ...typeface('Inter-Bold') },
});
