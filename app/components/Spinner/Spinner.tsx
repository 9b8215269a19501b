import { ActivityIndicator, StyleSheet } from 'react-native';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

/** Stands where something is on its way, with the room around it that it takes in a list. */
export const Spinner = () => (
  <ActivityIndicator size="large" color={Theming.color.blue[300]} style={styles.spinner} />
);

const styles = StyleSheet.create({ spinner: { padding: Layout.scalableHeight(16) } });
