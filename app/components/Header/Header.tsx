/*
 * Draws the bar at the top of a page: an icon button on the left, a title, and on the right a
 * custom element, a text action and an icon button. An empty string switches off an icon or the
 * text action, while an icon name left out falls back to its default, the back arrow on the left
 * and none on the right. The text action and the right icon call the same callback. Title and
 * right side compete for the width through the flex rules in the styles, so a change to one moves
 * the other.
 */
import { type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon, type CommunityGlyph, type MaterialGlyph } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { hyphenation } from 'app/components/Typography/hyphenation';
import { enlargedLines } from 'app/components/Typography/textSize';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

type IconFamily = 'material' | 'community';
/**
 * Names from both icon sets in one type: the compiler doesn't notice a name that belongs to the
 * other family, so the caller has to pass a matching pair.
 */
type Glyph = MaterialGlyph | CommunityGlyph;

interface Props {
  title?: string;
  backgroundColor?: string;
  /** A glyph's name; an empty one shows no button. */
  leftIconName?: Glyph | '';
  leftIconFamily?: IconFamily;
  onLeftPress?: () => void;
  mainActionText?: string;
  /** Disables the text action only. */
  rightPressDisabled?: boolean;
  rightIconName?: Glyph | '';
  rightIconFamily?: IconFamily;
  /** Of the text action and of the icon. */
  onRightPress?: () => void;
  /**
   * Drawn for everything but null and undefined; even `false` takes up its margin.
   */
  rightRender?: ReactNode;
  hideBottomLine?: boolean;
}

/**
 * An empty title still renders its Text, but without the heading role and without the minimum
 * width of `readable`, so that it can shrink to nothing and leave its room to a long action.
 */
export function Header({
  title = '',
  backgroundColor = Theming.color.blue[500],
  leftIconName = 'arrow-back',
  leftIconFamily = 'material',
  onLeftPress,
  mainActionText = '',
  rightPressDisabled = false,
  rightIconName = '',
  rightIconFamily = 'material',
  onRightPress,
  rightRender,
  hideBottomLine = false,
}: Props) {
  // For the text action alone; the right icon keeps its colour because it stays enabled.
  const actionColor = Theming.color.blue[rightPressDisabled ? 200 : 300];
  return (
    <View style={[styles.bar, !hideBottomLine && styles.bottomLine, { backgroundColor }]}>
      {leftIconName !== '' && (
        <IconButton
          name={leftIconName}
          family={leftIconFamily}
          testID="header__left"
          onPress={onLeftPress}
        />
      )}
      <Text
        style={[
          styles.title,
          leftIconName === '' && styles.onlyTitle,
          title !== '' && styles.readable,
        ]}
        numberOfLines={enlargedLines(1)}
        android_hyphenationFrequency={hyphenation(title)}
        maxFontSizeMultiplier={MAX_ENLARGEMENT}
        accessibilityRole={title === '' ? undefined : 'header'}
      >
        {title}
      </Text>
      <View style={styles.right}>
        {rightRender != null && (
          <View style={[styles.custom, !mainActionText && !rightIconName && styles.atTheEdge]}>
            {rightRender}
          </View>
        )}
        {mainActionText !== '' && (
          <Touchable
            withFeedback
            disabled={rightPressDisabled}
            hitSlop={Layout.touchableHitSlop}
            testID="header__right"
            style={[styles.button, styles.textButton]}
            onPress={() => onRightPress?.()}
          >
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={MAX_ENLARGEMENT}
              style={[styles.action, { color: actionColor }]}
            >
              {mainActionText}
            </Text>
          </Touchable>
        )}
        {rightIconName !== '' && (
          <IconButton
            name={rightIconName}
            family={rightIconFamily}
            testID="header__right"
            onPress={onRightPress}
          />
        )}
      </View>
    </View>
  );
}

interface IconButtonProps {
  name: Glyph;
  family: IconFamily;
  /**
   * Both controls on the right use `header__right`, so a search by this ID finds two when both are
   * shown.
   */
  testID: string;
  /**
   * Called without the press event. When it is missing, the button is still drawn and a press does
   * nothing.
   */
  onPress?: () => void;
}

function IconButton({ name, family, testID, onPress }: IconButtonProps) {
  const { formatMessage } = useIntl();
  // Icon ties the type of a name to its family, which the joint type can't satisfy, so each branch
  // casts the name for its own set. Nothing checks it at run time.
  const glyph =
    family === 'community'
      ? { family, name: name as CommunityGlyph }
      : { name: name as MaterialGlyph };
  // The icon itself is hidden from screen readers, so the button must carry the label. A glyph
  // without an entry in the table is announced by its raw name.
  const label = GLYPH_NAMES[name];
  return (
    <Touchable
      withFeedback
      hitSlop={Layout.touchableHitSlop}
      testID={testID}
      accessibilityLabel={label ? formatMessage(label) : name}
      style={styles.button}
      onPress={() => onPress?.()}
    >
      <Icon {...glyph} size={24} color={Theming.color.ui[800]} />
    </Touchable>
  );
}

/**
 * Looked up by name alone, so a name that exists in both families gets one label for both. An icon
 * new to headers needs an entry here to be announced in the user's language.
 */
const GLYPH_NAMES: Record<string, MessageDescriptor> = {
  'arrow-back': messages.back,
  cached: messages.refresh,
  close: sharedMessages.close,
  delete: sharedMessages.delete,
  'dots-vertical': messages.options,
  tune: messages.filters,
};

/** Two lines of a title fit into the bar then. */
const MAX_ENLARGEMENT = 1.6;

const height = Layout.scalableHeight(56);
const margin = Layout.scalableHeight(16);
const fontSize = Layout.scalableHeight(14);

/**
 * The title starts at no width and grows to 70% of the bar at most, and `readable` keeps it from
 * falling below 25%: in a bar 400 wide it lies between 100 and 280. The right side may shrink, so
 * a long action is cut to one line instead of pushing the title out.
 */
const styles = StyleSheet.create({
  bar: { width: '100%', height, flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  bottomLine: { borderBottomWidth: 1, borderBottomColor: Theming.color.ui[300] },
  title: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    maxWidth: '70%',
    ...typeface('Inter-Bold'),
    fontSize,
    color: Theming.color.ui[800],
  },
  // Leaves the actions all other room, however long they are.
  readable: { minWidth: '25%' },
  onlyTitle: { marginLeft: margin },
  right: { flexShrink: 1, height: '100%', marginLeft: 'auto', flexDirection: 'row' },
  custom: { height: '100%', marginLeft: margin, justifyContent: 'center' },
  atTheEdge: { marginRight: margin },
  button: {
    height: '100%',
    paddingHorizontal: margin,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A title may come nearer to it than the edge does.
  textButton: { flexShrink: 1, paddingLeft: margin / 2 },
  action: { ...typeface('Inter-SemiBold'), fontSize },
});
