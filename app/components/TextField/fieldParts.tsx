import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

const { ui, red } = Theming.color;

export type FieldValue = string | number | null;

export const fieldText = (value: FieldValue | undefined) => String(value ?? '');

export function FieldLabel({ text, isWrong }: { text?: string | null; isWrong?: boolean }) {
  if (!text) return null;
  return (
    <Typography scale={SCALES.LABEL} color={isWrong ? red[300] : ui[600]} style={fieldStyles.label}>
      {text}
    </Typography>
  );
}

/** Stands in what can't be changed. */
export const Lock = ({ style }: Pick<ComponentProps<typeof Icon>, 'style'>) => (
  <Icon name="lock" size={20} color={ui[500]} style={style} />
);

export const fieldStyles = StyleSheet.create({
  label: { marginBottom: Layout.scalableHeight(4) },
  box: {
    minHeight: Layout.scalableHeight(60),
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: ui[400],
    borderRadius: Layout.scalableHeight(4),
  },
  locked: { borderColor: ui[300], backgroundColor: ui[200] },
  lockedText: { color: ui[700] },
  lock: { marginLeft: 'auto', marginRight: Layout.scalableHeight(16) },
  text: {
    paddingHorizontal: Layout.scalableHeight(16),
    ...typeface('Inter-Regular'),
    fontSize: Layout.scalableHeight(14),
    color: ui[800],
  },
});
