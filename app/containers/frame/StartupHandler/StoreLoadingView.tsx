import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Theming } from 'app/utils/theming';

const PATIENCE_MS = 500;

/**
 * Shown until the saved state is back, which as a rule is there at once: drawing this would only hold up
 * the first screen. What lies behind it has the same colour: a phone's splash screen is gone by now.
 */
export function StoreLoadingView() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isSlow) return null;
  return (
    <View style={styles.screen}>
      <ActivityIndicator color={Theming.color.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Theming.color.blue[500] },
});
