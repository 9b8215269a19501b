import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useIntl } from 'react-intl';

import type { MaterialGlyph } from 'app/components/Icon/Icon';
import { CoverPlaceholderIllustration } from 'app/illustrations/CoverPlaceholderIllustration';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { menuMessages } from './messages';
import { RoundButton, roundStyle } from './RoundButton';

const { ui } = Theming.color;

interface Props {
  /** Without it a placeholder is drawn. */
  picture?: ReactNode;
  /** How dark the picture is behind the buttons, in hexadecimal; below the texts it is gone. */
  topShade: string;
  backIcon?: Extract<MaterialGlyph, 'close' | 'arrow-back'>;
  onBackPress: () => void;
  showMenu?: (() => void) | false | null;
  /** Stands between the buttons. */
  middle?: ReactNode;
  /** Stands before the menu. */
  status?: ReactNode;
  /** That of the buttons begins with it. */
  testID: string;
  style?: StyleProp<ViewStyle>;
  /** What is written in the picture, down at its edge. */
  children: ReactNode;
}

/** The top of a view: a picture that darkens towards the texts in it, and the ways out of the view. */
export function PictureHeader({
  picture,
  topShade,
  backIcon = 'close',
  onBackPress,
  showMenu,
  middle,
  status,
  testID,
  style,
  children,
}: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.header, style]}>
      <View style={styles.picture}>{picture || <CoverPlaceholderIllustration />}</View>
      <LinearGradient colors={[`${ui[900]}${topShade}`, ui[900]]} style={styles.content}>
        <View style={styles.topRow}>
          <RoundButton
            glyph={backIcon}
            label={formatMessage(sharedMessages.close)}
            testID={`${testID}__back`}
            onPress={onBackPress}
          />
          {middle}
          <View style={styles.controls}>
            {status}
            {showMenu && (
              <RoundButton
                glyph="more-vert"
                label={formatMessage(menuMessages.menu)}
                testID={`${testID}__menu`}
                onPress={showMenu}
              />
            )}
          </View>
        </View>
        {children}
      </LinearGradient>
    </View>
  );
}

/** Of a short text in letters of any usual size. */
export const HEADER_HEIGHT = Layout.scalableHeight(200);
const margin = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  header: { minHeight: HEADER_HEIGHT, backgroundColor: ui[900] },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: HEADER_HEIGHT },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: margin, paddingTop: margin },
  topRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: margin,
  },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    // As wide as the button at the other side, so that what is between them stays in the middle.
    minWidth: roundStyle.width,
    gap: Layout.scalableHeight(8),
  },
});
