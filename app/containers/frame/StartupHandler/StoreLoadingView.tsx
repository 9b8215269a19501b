import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Theming } from 'app/utils/theming';

/** Shown until the saved state is back. */
export function StoreLoadingView() {
  return (
    <View style={styles.screen}>
      <ActivityIndicator color={Theming.color.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Theming.color.ui[900] },
});
