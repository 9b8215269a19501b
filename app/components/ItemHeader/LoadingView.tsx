import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { Spinner } from 'app/components/Spinner/Spinner';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Theming } from 'app/utils/theming';

interface Props {
  /** Holds its own place, so that nothing jumps. */
  header: ReactNode;
  text?: string;
}

/** In place of a view whose item is still on its way. */
export const LoadingView = ({ header, text }: Props) => (
  <SafeAreaContainer style={styles.screen}>
    {header}
    <View style={styles.loading} accessibilityLiveRegion="polite">
      <Spinner />
      {text && (
        <Typography scale={SCALES.LABEL} color={Theming.color.ui[600]}>
          {text}
        </Typography>
      )}
    </View>
  </SafeAreaContainer>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.ui[900] },
  loading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theming.color.ui[200],
  },
});
