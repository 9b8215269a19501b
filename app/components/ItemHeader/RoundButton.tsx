import { Icon, type MaterialGlyph } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  glyph: MaterialGlyph;
  label: string;
  testID: string;
  onPress: () => void;
}

/** Can be read on any picture. */
export const RoundButton = ({ glyph, label, testID, onPress }: Props) => (
  <Touchable
    withFeedback
    hitSlop={Layout.touchableHitSlop}
    accessibilityLabel={label}
    testID={testID}
    onPress={onPress}
    style={roundStyle}
  >
    <Icon name={glyph} size={20} color={Theming.color.white} />
  </Touchable>
);

export const roundStyle = {
  ...disc(32),
  backgroundColor: 'rgba(0, 0, 0, 0.5)',
} as const;
