import { StyleSheet, View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UriImage } from 'app/components/UriImage/UriImage';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

export interface ChallengeListItemProps {
  /** When the challenge ends, in words. */
  endDate: string;
  name: string;
  /** Empty for a challenge without a picture. */
  imageURL: string;
  onPress: () => void;
  selected?: boolean;
  hideBottomLine?: boolean;
  noPaddingLeft?: boolean;
  disabled?: boolean;
}

/** A challenge that can be chosen, or is. */
export function ChallengeListItem({
  endDate,
  name,
  imageURL,
  onPress,
  selected = false,
  hideBottomLine = false,
  noPaddingLeft = false,
  disabled = false,
}: ChallengeListItemProps) {
  const noImage = <Icon name="broken-image" size={72} color={Theming.color.ui[300]} />;
  return (
    <Touchable
      withFeedback
      disabled={disabled}
      {...(selected && { 'aria-pressed': true })}
      style={styles.row}
      onPress={onPress}
    >
      <View style={[styles.image, !noPaddingLeft && styles.inset]}>
        {imageURL ? (
          <UriImage config={{ uri: imageURL }} fallback={noImage} style={styles.picture} />
        ) : (
          noImage
        )}
      </View>
      <View style={[styles.rest, !hideBottomLine && styles.bottomLine]}>
        <View style={styles.texts}>
          <Typography
            scale={SCALES.OVERLINE}
            color={Theming.color.ui[600]}
            numberOfLines={2}
            style={styles.date}
          >
            {endDate}
          </Typography>
          <Typography scale={SCALES.BODY2} numberOfLines={2}>
            {name}
          </Typography>
        </View>
        {selected && <Icon name="check-circle" size={24} color={Theming.color.blue[300]} />}
      </View>
    </Touchable>
  );
}

const gap = Layout.scalableHeight(8);
const imageSize = Layout.scalableHeight(72);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  image: {
    width: imageSize,
    height: imageSize,
    marginVertical: gap,
    borderRadius: Layout.scalableHeight(4),
    overflow: 'hidden',
  },
  inset: { marginLeft: gap },
  picture: { backgroundColor: Theming.color.ui[200] },
  rest: {
    flex: 1,
    alignSelf: 'stretch',
    marginLeft: 2 * gap,
    paddingRight: 2 * gap,
    paddingVertical: gap,
    flexDirection: 'row',
    alignItems: 'center',
    gap,
  },
  bottomLine: { borderBottomWidth: 1, borderBottomColor: Theming.color.ui[300] },
  texts: { flex: 1 },
  date: { textTransform: 'uppercase' },
});
