/*
 * Edits one text that the route's params bring along and hands it back through their onSave. The
 * typed text lives in local state, and the notice, the save button and the question on leaving are
 * all worked out from it on each render. Closing after a save is left to the caller.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { KeyboardAvoidingContainer } from 'app/components/KeyboardAvoidingContainer/KeyboardAvoidingContainer';
import { TextArea } from 'app/components/TextArea/TextArea';
import { TopNotice } from 'app/components/TopNotice/TopNotice';
import type { Navigation } from 'app/services/navigation/types';
import { AppValues } from 'app/utils/appValues';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';

const messages = messageScope('tovima.containers.NotesScreen', {
  inputPlaceholder: 'Enter your notes here',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
  inputPlaceholderReadOnly: 'There are no notes to show',
});

interface Props {
  navigation: Navigation<'TeskNotes' | 'RoutineNotes'>;
  /**
   * Passed on to the text area as its limit; a caller that leaves it out gets the app's default
   * for notes.
   */
  maxLength?: number;
}

/** What somebody writes down beside an item. The caller stores it and closes the page. */
export function NotesScreen({
  navigation,
  maxLength = AppValues.limits.defaultNotesMaxLength,
}: Props) {
  const { formatMessage } = useIntl();
  // Read once, so later params can't replace what is being edited. Missing params give an empty,
  // editable page whose save does nothing.
  const [{ value = '', readOnly = false, onSave }] = useState(navigation.state.params ?? {});
  const [text, setText] = useState(value);
  const input = useRef<TextInput>(null);
  // Holds the offending character itself, because the notice names it; a falsy value means the
  // text can be saved.
  const character = invalidCharacter(text);
  const isChanged = text !== value;

  // Waits for the didFocus event before focusing the input, so the keyboard isn't asked for while
  // the page is still coming in.
  useEffect(() => {
    const focus = navigation.addListener('didFocus', () => input.current?.focus());
    return focus.remove;
  }, [navigation]);

  /** A text that can't be saved keeps the page open, where the notice tells why. */
  const save = () => {
    if (!character) onSave?.(text);
  };

  // Clearing existing notes counts as a change and can be saved, yet leaving then asks nothing,
  // because asksFirst also needs text that isn't blank. Reading only, the page has no main action
  // at all.
  return (
    <EditorPage
      title={formatMessage(sharedMessages.notes)}
      notice={
        <TopNotice
          text={
            character &&
            formatMessage(messages.invalidCharacterError, { invalidCharacter: character })
          }
        />
      }
      mainActionText={readOnly ? null : formatMessage(sharedMessages.save)}
      canSave={isChanged && !character}
      asksFirst={isChanged && text.trim() !== ''}
      onSave={save}
    >
      <KeyboardAvoidingContainer>
        <ScrollView keyboardShouldPersistTaps="handled">
          <TextArea
            nativeTextInputRef={input}
            aria-label={formatMessage(sharedMessages.notes)}
            placeholder={formatMessage(
              readOnly ? messages.inputPlaceholderReadOnly : messages.inputPlaceholder,
            )}
            editable={!readOnly}
            maxLength={maxLength}
            value={text}
            onChangeText={setText}
          />
        </ScrollView>
      </KeyboardAvoidingContainer>
    </EditorPage>
  );
}
