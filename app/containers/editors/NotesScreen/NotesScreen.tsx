import { useState } from 'react';
import { useIntl } from 'react-intl';

import { TextPage } from 'app/containers/editors/TextPage';
import { joinTexts } from 'app/services/navigation/joinDraft';
import type { Navigation } from 'app/services/navigation/types';
import { useDraft } from 'app/services/navigation/useDraft';
import { useShallowEqualSelector } from 'app/state/hooks';
import { AppValues } from 'app/utils/appValues';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';

const messages = messageScope('tovima.containers.NotesScreen', {
  inputPlaceholder: 'Enter your notes here',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
  inputPlaceholderReadOnly: 'There are no notes to show',
});

interface Props {
  navigation: Navigation<'TeskNotes' | 'RoutineNotes'>;
  maxLength?: number;
}

/** What somebody writes down beside an item. The caller stores it and closes the page. */
export function NotesScreen({
  navigation,
  maxLength = AppValues.limits.defaultNotesMaxLength,
}: Props) {
  const { formatMessage } = useIntl();
  const [{ item, value = '', readOnly = false, onSave, newest }] = useState(
    navigation.state.params ?? {},
  );
  const stored = useShallowEqualSelector((state) => newest?.(state) ?? value);
  const place = readOnly ? undefined : item;
  const [text, setText, seen] = useDraft('notes', place, stored, { join: joinTexts });
  const isChanged = text !== seen;
  const { inputPlaceholder, inputPlaceholderReadOnly, invalidCharacterError } = messages;

  return (
    <TextPage
      title={formatMessage(sharedMessages.notes)}
      mainActionText={readOnly ? null : formatMessage(sharedMessages.save)}
      canSave={isChanged}
      asksFirst={isChanged && text.trim() !== ''}
      onSave={() => onSave?.(text, seen)}
      text={text}
      onChangeText={setText}
      invalidCharacterError={invalidCharacterError}
      field={{
        placeholder: formatMessage(readOnly ? inputPlaceholderReadOnly : inputPlaceholder),
        maxLength,
        editable: !readOnly,
      }}
    />
  );
}
