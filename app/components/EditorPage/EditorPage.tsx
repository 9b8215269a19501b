import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Header } from 'app/components/Header/Header';
import type { MaterialGlyph } from 'app/components/Icon/Icon';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import {
  withDiscardChangesConfirmation,
  type InjectedProps,
} from 'app/components/withDiscardChangesConfirmation/withDiscardChangesConfirmation';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useWayBack } from 'app/services/navigation/useWayBack';
import { Theming } from 'app/utils/theming';

interface Props {
  title?: string;
  /** Stands above the header: why nothing can be saved now. */
  notice?: ReactNode;
  hideBottomLine?: boolean;
  leftIconName?: MaterialGlyph;
  /** Stands before the action: how earlier changes are doing. */
  status?: ReactNode;
  mainActionText?: string | null;
  canSave: boolean;
  /** Who leaves now is asked what to do with the changes; as a rule whenever they can be saved. */
  asksFirst?: boolean;
  onSave: () => void;
  /** What "Save and close" does, where that is another thing. */
  onSaveAndClose?: () => void;
  /** Leaves the editor; without it the editor closes itself. */
  onClose?: () => void;
  children: ReactNode;
}

/** A white page on which one thing is changed: its bar, and the question to those who leave it halfway. */
export const EditorPage = withDiscardChangesConfirmation(function EditorPage({
  title,
  notice,
  hideBottomLine,
  leftIconName,
  status,
  mainActionText,
  canSave,
  asksFirst = canSave,
  onSave,
  onSaveAndClose = onSave,
  onClose,
  children,
  showDiscardChangesConfirmation,
}: Props & InjectedProps) {
  const navigation = useNavigation();
  useSystemBars();

  function leave() {
    const close = onClose ?? (() => navigation.pop());
    if (asksFirst) showDiscardChangesConfirmation({ onSave: onSaveAndClose, onDiscard: close });
    else close();
  }
  useWayBack(navigation, leave, asksFirst);

  /** Sliding away, the page still hears a second press, which would change and close what lies below. */
  const once = (act: () => void) => () => navigation.isFocused() && act();

  return (
    <SafeAreaContainer style={styles.page}>
      {notice}
      <Header
        title={title}
        hideBottomLine={hideBottomLine}
        backgroundColor={Theming.color.white}
        leftIconName={leftIconName}
        onLeftPress={once(leave)}
        rightRender={status}
        mainActionText={mainActionText ?? ''}
        rightPressDisabled={!canSave}
        onRightPress={once(onSave)}
      />
      {children}
    </SafeAreaContainer>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Theming.color.white } });
