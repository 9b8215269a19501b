/*
 * Builds a centred page out of the navigation object alone: the route's name as the title, a fixed
 * note below it and a button that goes back. It loads and stores nothing.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { Navigation } from 'app/services/navigation/types';
import { Theming } from 'app/utils/theming';

interface Props {
  /**
   * Supplies both the title, from the name of the current route, and the way back, so a route
   * needs no params to be shown here.
   */
  navigation: Navigation;
}

/** Stands in for every screen that is still to be built, and says so. */
export function InterimScreen({ navigation }: Props) {
  return (
    <View style={styles.screen}>
      <Text style={styles.name}>{navigation.state.routeName}</Text>
      <Text style={styles.note}>This screen is still to come.</Text>
      <Pressable accessibilityRole="button" onPress={() => navigation.goBack()}>
        <Text style={styles.back}>Go back</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: Theming.color.white,
  },
  name: { fontFamily: 'Inter-Bold', fontSize: 20, color: Theming.color.ui[900] },
  note: { fontFamily: 'Inter-Regular', fontSize: 14, color: Theming.color.ui[600] },
  back: { fontFamily: 'Inter-Bold', fontSize: 14, padding: 12, color: Theming.color.blue[300] },
});
