import { StyleSheet, View, type ViewProps } from 'react-native';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

/** Holds what can be done with a whole page, always in reach below it. */
export const FootBar = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.bar, style]} />
);

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  bar: {
    gap,
    paddingHorizontal: 2 * gap,
    paddingVertical: gap,
    borderTopWidth: 1,
    borderTopColor: Theming.color.ui[300],
    backgroundColor: Theming.color.white,
  },
});
