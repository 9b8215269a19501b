import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

type Props = { script: string; onMessage: (message: string) => void; onFail: () => void };

/** A page of our own that runs a script and isn't seen. */
export function HiddenPage({ script, onMessage, onFail }: Props) {
  return (
    <View style={styles.page} pointerEvents="none">
      <WebView
        source={{ html: `<!doctype html><meta charset="utf-8"><script>${script}</script>` }}
        onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
        onError={onFail}
        // The system ends the page's own process when memory is short.
        onRenderProcessGone={onFail}
        onContentProcessDidTerminate={onFail}
      />
    </View>
  );
}

// Not hidden in earnest: phones let such pages rest.
const styles = StyleSheet.create({
  page: { position: 'absolute', left: 0, top: 0, width: 1, height: 1, opacity: 0.01 },
});
