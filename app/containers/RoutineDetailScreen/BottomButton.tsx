import { StyleSheet, View } from 'react-native';

import { Button } from 'app/components/Button/Button';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  title: string;
  onPress: () => void;
}

/** What can be done with the whole page, always in reach below it. */
export const BottomButton = (button: Props) => (
  <View style={styles.bar}>
    <Button fluid {...button} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
    backgroundColor: Theming.color.ui[200],
  },
});
