import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable, type TouchableProps } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props extends Omit<TouchableProps, 'children' | 'style'> {
  name?: string;
  /** Stand side by side below the name. */
  facts: ReactNode;
  /** Stands at the row's end. */
  children?: ReactNode;
}

/** A team in a list. */
export function TeamRow({ name, facts, children, ...touchable }: Props) {
  return (
    <Touchable {...touchable} withDelay withFeedback style={styles.row}>
      <View style={styles.texts}>
        <Typography scale={SCALES.SUBTITLE1} numberOfLines={1}>
          {name}
        </Typography>
        <View style={styles.facts}>{facts}</View>
      </View>
      {children}
    </Touchable>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap,
    padding: 2 * gap,
    borderBottomWidth: 1,
    borderBottomColor: Theming.color.ui[300],
  },
  texts: { flex: 1, gap },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap },
});
