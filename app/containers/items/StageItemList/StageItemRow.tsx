import { StyleSheet, View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { RadioButton } from 'app/components/RadioButton/RadioButton';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import type { StageItem } from './types';

const { ui, white } = Theming.color;

export function StageItemRow({ item, hasTopBorder }: { item: StageItem; hasTopBorder: boolean }) {
  const { disabled = false, isValueControl, onPress, radioGroup, renderValue, text, title } = item;
  const { titleLeft } = item;
  const hasTitle = !!title && !item.hideTitle;
  const isEmpty = !hasTitle && !text && !renderValue && !radioGroup;
  const press = isEmpty || !onPress ? undefined : () => (onPress as () => void)();
  // A button would keep a control within it from screen readers, and a disabled row would disable it.
  const holdsControl = !!titleLeft || (!!renderValue && isValueControl);
  const row = {
    testID: 'text-accordion-touchable',
    style: [
      styles.row,
      hasTopBorder && styles.topBorder,
      hasTopBorder && disabled && styles.hiddenBorder,
    ],
  };
  const content = !isEmpty && (
    <View style={styles.content}>
      {hasTitle && <Title item={item} onPress={holdsControl && !disabled ? press : undefined} />}
      {!!text && <Value item={item} />}
      {renderValue}
      {radioGroup?.map((answer) => (
        <RadioButton
          key={answer.key}
          id={answer.key}
          text={answer.title}
          checked={item.checkValue === answer.key}
          disabled={disabled}
          textStyle={disabled && styles.dimmed}
          onChange={(key) => item.onPress?.(key)}
        />
      ))}
    </View>
  );

  // Beside its answers a question takes no presses: they would count as an answer.
  if (radioGroup) {
    return (
      <View {...row} role="radiogroup" aria-label={title}>
        {content}
      </View>
    );
  }
  if (!press || (disabled && holdsControl)) return <View {...row}>{content}</View>;
  return (
    <Touchable
      {...row}
      withFeedback
      withDelay
      {...(holdsControl && { accessible: false, tabIndex: -1 as const })}
      disabled={disabled}
      onPress={press}
    >
      {content}
    </Touchable>
  );
}

/** Pressed by itself where the whole row can't be one control. */
function Title({ item, onPress }: { item: StageItem; onPress?: () => void }) {
  const { disabled, radioGroup, text, title, titleIcon, titleLeft } = item;
  const opensEditor = !disabled && !text && !radioGroup && !titleLeft;
  const name = (
    <Typography
      scale={titleIcon ? SCALES.LABEL : SCALES.BODY2}
      color={text ? ui[600] : ui[800]}
      style={[!onPress && styles.titleText, disabled && styles.dimmed]}
    >
      {title}
    </Typography>
  );
  return (
    <View style={styles.title}>
      {!!titleIcon && (
        <View style={[styles.badge, { backgroundColor: item.titleIconBackgroundColor }]}>
          <Icon name={titleIcon} size={12} color={item.titleIconColor ?? ui[800]} />
        </View>
      )}
      {onPress ? (
        <Touchable withFeedback onPress={onPress} style={styles.titleText}>
          {name}
        </Touchable>
      ) : (
        name
      )}
      {opensEditor && <Icon name="keyboard-arrow-right" size={20} color={ui[500]} />}
      {titleLeft}
    </View>
  );
}

const Value = ({ item: { subText, text, titleIcon } }: { item: StageItem }) => (
  <>
    <Typography scale={SCALES.LABEL} style={!!titleIcon && styles.bigText}>
      {text}
    </Typography>
    {!!titleIcon && !!subText && (
      <Typography scale={SCALES.LABEL} color={ui[600]}>
        {subText}
      </Typography>
    )}
  </>
);

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  row: { backgroundColor: white },
  topBorder: { borderTopWidth: 1, borderTopColor: ui[200] },
  hiddenBorder: { borderTopColor: white },
  content: {
    minHeight: Layout.scalableHeight(48),
    justifyContent: 'center',
    gap: Layout.scalableHeight(4),
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(12),
  },
  title: { flexDirection: 'row', alignItems: 'center', gap },
  titleText: { flex: 1 },
  badge: disc(20),
  bigText: {
    fontSize: Layout.scalableHeight(20),
    lineHeight: Layout.scalableHeight(28),
  },
  dimmed: { opacity: 0.3 },
});
