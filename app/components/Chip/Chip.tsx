/*
 * Draws a small pill with a text and, by type, a person's picture, children or a close button. The
 * type is first reduced to one of two looks, filled or plain, and that look then decides what else
 * may appear. An outer frame carries the margins and the limit on width, while the inner view
 * carries colours and border. Removal is left to the caller: the close button merely reports the
 * press.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import type { mediaObject } from 'app/components/propShapes';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserPicture } from 'app/components/UserPicture/UserPicture';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  /** A removable selection, a person, or a plain pill. */
  type?: 'tag' | 'user' | '';
  /**
   * Also names the chip in the close button's label. When empty, a plain chip leaves its text out,
   * but a filled one still draws it.
   */
  value?: string;
  textColor?: string;
  /**
   * Replaces the colour of the look; an empty string counts as not given.
   */
  backgroundColor?: string;
  borderColor?: string;
  /** A tag always has its close button. */
  showClose?: boolean;
  /**
   * Called without the press event. If it is missing, the button is still drawn and a press does
   * nothing.
   */
  onCloseIconPress?: () => void;
  image?: mediaObject | string | null;
  /**
   * Fades a tag or a user; a plain chip looks the same with or without it.
   */
  inactive?: boolean;
  /**
   * These two margins are not applied to a tag.
   */
  pushRight?: number;
  pushBottom?: number;
  /**
   * Drawn in a plain chip alone, and ahead of the text.
   */
  children?: ReactNode;
}

const { ui, white } = Theming.color;

export function Chip({
  type = '',
  value = '',
  textColor = ui[800],
  backgroundColor,
  borderColor,
  showClose = false,
  onCloseIconPress,
  image,
  inactive = false,
  pushRight = 0,
  pushBottom = 0,
  children,
}: Props) {
  const isTag = type === 'tag';
  const isUser = type === 'user';
  // Anything but a tag or a user is plain. The comparisons with `styles.filled` and `styles.plain`
  // below rely on this being the very same object.
  const look = isTag || isUser ? styles.filled : styles.plain;
  return (
    // In a column the frame is as wide as that, and the chip only as wide as its text.
    <View style={[styles.frame, !isTag && { marginRight: pushRight, marginBottom: pushBottom }]}>
      <View
        style={[
          styles.chip,
          look,
          backgroundColor ? { backgroundColor } : null,
          borderColor ? { borderColor } : null,
          inactive && look === styles.filled && styles.inactive,
        ]}
      >
        {isUser && <UserPicture photo={image} size={24} color={ui[400]} style={styles.photo} />}
        {look === styles.plain && children}
        {(value !== '' || look === styles.filled) && (
          <Typography
            scale={SCALES.LABEL}
            color={textColor}
            numberOfLines={1}
            style={[styles.text, isUser && styles.name]}
          >
            {value}
          </Typography>
        )}
        {(isTag || showClose) && <CloseButton value={value} onPress={onCloseIconPress} />}
      </View>
    </View>
  );
}

/**
 * A component of its own, so that `useIntl` is called just for chips that can be removed.
 */
function CloseButton({ value, onPress }: { value: string; onPress?: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      withFeedback
      deed="remove"
      hitSlop={closeHitSlop}
      accessibilityLabel={formatMessage(messages.remove, { value })}
      style={styles.close}
      onPress={() => onPress?.()}
    >
      <Icon name="close" size={14} color={white} />
    </Touchable>
  );
}

/**
 * Serves as least width and least height alike, so a chip with hardly any text is no narrower than
 * it is high.
 */
const height = Layout.scalableHeight(24);
const gap = Layout.scalableHeight(8);
/**
 * The hit area is lopsided: if this comes to 4, a press counts up to 4 above and left of the
 * button, but up to 14 below and right of it.
 */
const edge = Layout.scalableHeight(4);
// Above a chip stands what it belongs to, and its name may open an editor: neither is to remove it.
const closeHitSlop = { top: edge, left: edge, bottom: 3.5 * edge, right: 3.5 * edge };

/**
 * The filled look keeps a transparent border of the same width as the plain one, so both take
 * equal room.
 */
const styles = StyleSheet.create({
  frame: { maxWidth: '100%', minHeight: height, flexShrink: 1, flexDirection: 'row' },
  chip: {
    minWidth: height,
    minHeight: height,
    maxWidth: '100%',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: Layout.scalableHeight(32),
    borderWidth: 1,
  },
  filled: { backgroundColor: ui[300], borderColor: 'transparent' },
  plain: {
    paddingVertical: Layout.scalableHeight(3),
    backgroundColor: white,
    borderColor: ui[400],
  },
  inactive: { opacity: 0.6 },
  text: { flexShrink: 1, marginHorizontal: gap },
  name: { marginLeft: Layout.scalableHeight(6) },
  photo: {
    margin: -1, // over the border
    backgroundColor: white,
  },
  close: {
    ...disc(16),
    marginRight: edge,
    backgroundColor: ui[600],
  },
});
