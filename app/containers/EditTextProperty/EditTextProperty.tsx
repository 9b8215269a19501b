/*
 * Lets the user type a text and passes it to the opener's callback without trimming it. The text
 * lives in local state until then. On each render it is searched for an invalid character, which,
 * once found, both fills the notice and blocks saving. Empty or unchanged text does not block it,
 * and closing asks no question.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { TextArea } from 'app/components/TextArea/TextArea';
import { TopNotice } from 'app/components/TopNotice/TopNotice';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Navigation } from 'app/services/navigation/types';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.EditTextProperty', {
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
});

type Props = {
  navigation: Navigation<
    'ImprovementIdeaSettingsName' | 'QuickActionSettingsName' | 'ValidationBenefitsEdit'
  >;
};

/** One short text, handed back as it was typed. */
export function EditTextProperty({ navigation }: Props) {
  const { formatMessage } = useIntl();
  // Title, labels, initial text and callbacks stay those of the first render, even if the route's
  // parameters change while the screen is open.
  const [params] = useState(navigation.state.params);
  // These three are read afresh instead, so the remarks and the limit follow later changes of the
  // parameters.
  const { intro, outro, maxLength } = navigation.state.params;
  // A missing initial text becomes an empty string, as the text area is controlled and the check
  // below needs a string.
  const [text, setText] = useState(params.initialValue ?? '');
  const input = useRef<TextInput>(null);
  const character = invalidCharacter(text);

  // Waits for the screen to report its focus before focusing the field, and does so again whenever
  // the user comes back to it. The cleanup removes the listener.
  useEffect(() => {
    const focus = navigation.addListener('didFocus', () => input.current?.focus());
    return focus.remove;
  }, [navigation]);

  return (
    <EditorPage
      title={params.title}
      notice={
        <TopNotice
          text={
            character &&
            formatMessage(messages.invalidCharacterError, { invalidCharacter: character })
          }
        />
      }
      leftIconName={params.leftIconName}
      mainActionText={params.mainActionText}
      canSave={!character}
      asksFirst={false}
      onSave={() => params.mainActionTextOnPress?.(text)}
      onClose={params.leftIconOnPress}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <Remark text={intro} />
        <TextArea
          nativeTextInputRef={input}
          aria-label={params.title}
          placeholder={params.placeholder}
          maxLength={maxLength}
          value={text}
          onChangeText={setText}
        />
        <Remark text={outro} />
      </ScrollView>
    </EditorPage>
  );
}

function Remark({ text }: { text: string | undefined }) {
  // Drops the whole element for an empty or missing text, since its padding would otherwise leave
  // a gap.
  if (!text) return null;
  return (
    <Typography scale={SCALES.BODY2} color={Theming.color.ui[600]} style={styles.remark}>
      {text}
    </Typography>
  );
}

const styles = StyleSheet.create({
  remark: {
    paddingHorizontal: Layout.scalableHeight(16),
    paddingTop: Layout.scalableHeight(16),
  },
});
