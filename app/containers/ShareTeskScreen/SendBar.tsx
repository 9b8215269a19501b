/*
 * Draws the bar below a share screen: a note, a send button, a spinner while sending and an alert
 * for a character that is not allowed. The caller owns the note and decides whether sending is
 * possible at all; the bar adds the check of the characters. Button and keyboard share one guarded
 * function, so neither sends what the other would refuse.
 */
import { ActivityIndicator, StyleSheet, TextInput, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { shareMessages as messages } from 'app/sagas/shareTesk';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  note: string;
  onChangeNote: (note: string) => void;
  /**
   * Covers the caller's own conditions; the bar itself adds isSending and the check of the note.
   */
  canSend: boolean;
  isSending: boolean;
  onSend: () => void;
}

/** A word to go along, and the button that sends it. */
export function SendBar({ note, onChangeNote, canSend, isSending, onSend }: Props) {
  const { formatMessage } = useIntl();
  const character = invalidCharacter(note);
  const isDisabled = !canSend || isSending || !!character;
  const placeholder = formatMessage(messages.commentsInputPlaceholder);
  // The guard belongs here: the button is given only a colour and an accessibility state, and the
  // keyboard's send key bypasses it altogether.
  const send = () => {
    if (!isDisabled) onSend();
  };

  // With submitBehavior set to "submit" the send key raises its event without taking the focus, so
  // the keyboard stays open even if the guard refuses.
  return (
    <View style={styles.bar}>
      {character && (
        <Typography role="alert" scale={SCALES.LABEL} color={Theming.color.red[300]}>
          {formatMessage(messages.invalidCharacterError, { invalidCharacter: character })}
        </Typography>
      )}
      <View style={styles.row}>
        <TextInput
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={Theming.color.ui[500]}
          value={note}
          onChangeText={onChangeNote}
          returnKeyType="send"
          submitBehavior="submit"
          onSubmitEditing={send}
          style={styles.input}
        />
        {isSending && <ActivityIndicator color={Theming.color.blue[300]} />}
        <Button
          title={formatMessage(messages.send)}
          disabledColor={isDisabled}
          aria-disabled={isDisabled}
          onPress={send}
        />
      </View>
    </View>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  bar: {
    gap,
    paddingHorizontal: 2 * gap,
    paddingVertical: gap,
    borderTopWidth: 1,
    borderTopColor: Theming.color.ui[300],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: Layout.scalableHeight(40),
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: 'Inter-Regular',
    fontSize: Layout.scalableHeight(14),
    color: Theming.color.ui[800],
  },
});
