import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { TextPage } from 'app/containers/editors/TextPage';
import type { EditTextPropertyParams } from 'app/services/navigation/editorParams';
import { joinTexts } from 'app/services/navigation/joinDraft';
import type { Navigation, RoutesWith } from 'app/services/navigation/types';
import { useDraft } from 'app/services/navigation/useDraft';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.EditTextProperty', {
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
});

type Props = {
  navigation: Navigation<RoutesWith<EditTextPropertyParams>>;
};

/** One short text, handed back as it was typed. */
export function EditTextProperty({ navigation }: Props) {
  const [params] = useState(navigation.state.params);
  const { intro, outro, maxLength } = navigation.state.params;
  const { title = '', item, initialValue } = params;
  const [text, setText, initial] = useDraft(`text ${title}`, item, initialValue ?? '', {
    join: joinTexts,
  });
  const canSave = !params.isRequired || text.trim() !== '';

  return (
    <TextPage
      title={title}
      leftIconName={params.leftIconName}
      mainActionText={params.mainActionText}
      canSave={canSave}
      asksFirst={canSave && text !== initial}
      onSave={() => params.mainActionTextOnPress(text)}
      onClose={params.leftIconOnPress}
      text={text}
      onChangeText={setText}
      invalidCharacterError={messages.invalidCharacterError}
      field={{ placeholder: params.placeholder, maxLength }}
      intro={<Remark text={intro} />}
      outro={<Remark text={outro} />}
    />
  );
}

function Remark({ text }: { text: string | undefined }) {
  if (!text) return null;
  return (
    <Typography scale={SCALES.BODY2} color={Theming.color.ui[700]} style={styles.remark}>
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
