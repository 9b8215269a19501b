import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { RadioButton } from 'app/components/RadioButton/RadioButton';
import { messages } from 'app/containers/items/TeskSettings/messages';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';

const LEVELS = ['high', 'medium', 'low'] as const;

type Props = {
  navigation: Navigation<'QuickActionSettingsPriority' | 'ImprovementIdeaSettingsPriority'>;
};

export function TeskSettingsPriority({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const [{ initialValue, mainActionOnPress, ...params }] = useState(navigation.state.params);
  const [priority, setPriority] = useState(initialValue);
  const save = () => mainActionOnPress({ priority: priority ?? null });

  return (
    <EditorPage
      title={params.title}
      leftIconName={params.leftIconName}
      mainActionText={params.mainActionText}
      canSave={priority !== initialValue}
      onSave={save}
      onClose={params.leftIconOnPress}
    >
      <View role="radiogroup" style={styles.levels}>
        {LEVELS.map((level) => (
          <RadioButton
            key={level}
            id={level}
            text={formatMessage(messages[level])}
            checked={priority === level}
            onChange={() => setPriority(priority === level ? null : level)}
          />
        ))}
        <RadioButton
          id="none"
          text={formatMessage(messages.noPriority)}
          checked={!priority}
          onChange={() => setPriority(null)}
        />
      </View>
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  levels: { padding: Layout.scalableHeight(16), paddingTop: Layout.scalableHeight(8) },
});
