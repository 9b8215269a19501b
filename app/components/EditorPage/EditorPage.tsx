import { useEffect, useState, type ReactNode } from 'react';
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
import { isToldToSignIn } from 'app/state/network/expiredSession';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';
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
  /** Whether leaving asks what to do with the changes; as a rule whenever they can be saved. */
  asksFirst?: boolean;
  /**
   * Whether there are changes that are kept as a draft, so that leaving asks nothing. When something else takes
   * the person away, such as a tapped push message, the question comes all the same.
   */
  hasDraft?: boolean;
  onSave: () => void;
  /** What "Save and close" does, if not `onSave`. */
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
  hasDraft = false,
  onSave,
  onSaveAndClose = onSave,
  onClose,
  children,
  showDiscardChangesConfirmation,
}: Props & InjectedProps) {
  const navigation = useNavigation();
  useSystemBars();

  const [isDraftLeft, setDraftLeft] = useState(false);
  const leaveDraft = () => setDraftLeft(true);
  useEffect(() => {
    const returned = navigation.addListener('didFocus', () => setDraftLeft(false));
    return () => returned.remove();
  }, [navigation]);

  const close = onClose ?? (() => navigation.pop());
  const askWith = (save: () => void) =>
    showDiscardChangesConfirmation({ onSave: save, onDiscard: close });

  const leave = () => (asksFirst ? askWith(onSaveAndClose) : close());

  function interrupt() {
    if (!hasDraft) leave();
    // It waits for the next session.
    else if (isToldToSignIn()) leaveDraft();
    // What can't be sent now is kept as it is.
    else askWith(canSave && !isOffline(getStore().getState()) ? onSaveAndClose : leaveDraft);
  }
  useWayBack(navigation, leave, asksFirst || (hasDraft && !isDraftLeft), interrupt);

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
