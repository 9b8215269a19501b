import { useEffect, useRef, type ComponentProps, type ReactNode } from 'react';
import { ScrollView, type TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { TextArea } from 'app/components/TextArea/TextArea';
import { TopNotice } from 'app/components/TopNotice/TopNotice';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import type { MessageDescriptor } from 'app/utils/messages';

interface Props extends Omit<ComponentProps<typeof EditorPage>, 'notice' | 'children'> {
  text: string;
  onChangeText: (text: string) => void;
  /** Names the character that keeps the text from being saved. */
  invalidCharacterError: MessageDescriptor;
  field: Pick<ComponentProps<typeof TextArea>, 'placeholder' | 'maxLength' | 'editable'>;
  intro?: ReactNode;
  outro?: ReactNode;
}

/** A page on which one text is written; its owner holds the text. */
export function TextPage({
  text,
  onChangeText,
  invalidCharacterError,
  field,
  intro,
  outro,
  canSave,
  onSave,
  ...page
}: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const input = useRef<TextInput>(null);
  const character = invalidCharacter(text);

  useEffect(() => {
    const focus = navigation.addListener('didFocus', () => input.current?.focus());
    return focus.remove;
  }, [navigation]);

  return (
    <EditorPage
      {...page}
      notice={
        <TopNotice
          text={character && formatMessage(invalidCharacterError, { invalidCharacter: character })}
        />
      }
      canSave={canSave && !character}
      onSave={() => {
        // "Save and close" may ask for it too; the notice then tells why the page stays.
        if (!character) onSave();
      }}
    >
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        {intro}
        <TextArea
          {...field}
          nativeTextInputRef={input}
          aria-label={page.title}
          value={text}
          onChangeText={onChangeText}
        />
        {outro}
      </ScrollView>
    </EditorPage>
  );
}
