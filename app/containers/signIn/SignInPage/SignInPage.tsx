import { useEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KeyboardAvoidingContainer } from 'app/components/KeyboardAvoidingContainer/KeyboardAvoidingContainer';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useIsFocused } from 'app/services/navigation/useIsFocused';
import { useActions } from 'app/state/hooks';
import { leaveAttempt } from 'app/state/session/actions';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { columnWidth } from './columnWidth';

interface Props {
  children: ReactNode;
  /** For a form longer than what the keyboard leaves free: scrolls to the field with the focus. */
  followsFocus?: boolean;
}

/**
 * The dark ground on which everything before the tabs stands. Answers to what was asked there are for
 * whoever still looks at it.
 */
export function SignInPage({ children, followsFocus = false }: Props) {
  const isFocused = useIsFocused();
  const leave = useActions(leaveAttempt);
  useEffect(() => (isFocused ? () => void leave() : undefined), [isFocused, leave]);

  return (
    <SafeAreaContainer style={styles.page}>
      <KeyboardAvoidingContainer enabled={!followsFocus}>
        <ScrollView
          automaticallyAdjustKeyboardInsets={followsFocus}
          keyboardShouldPersistTaps="handled"
          alwaysBounceVertical={false}
          contentContainerStyle={styles.scrolled}
        >
          <View style={styles.content}>{children}</View>
        </ScrollView>
      </KeyboardAvoidingContainer>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theming.color.blue[500] },
  scrolled: { flexGrow: 1, alignItems: 'center' },
  content: {
    flexGrow: 1,
    width: columnWidth,
    maxWidth: '100%',
    paddingHorizontal: Layout.scalableHeight(16),
    paddingBottom: Layout.scalableHeight(24),
  },
});
