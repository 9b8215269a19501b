import { StyleSheet, View, type ViewProps } from 'react-native';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

export function Card({ children, style }: Pick<ViewProps, 'children' | 'style'>) {
  return <View style={[styles.card, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    borderRadius: Layout.scalableHeight(4),
    backgroundColor: Theming.color.white,
    elevation: 2,
    shadowColor: Theming.color.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 1.41,
  },
});
