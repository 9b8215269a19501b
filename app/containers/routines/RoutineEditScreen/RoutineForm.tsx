import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { TextField } from 'app/components/TextField/TextField';
import { DetailRow } from 'app/containers/routines/DetailRow/DetailRow';
import { idOf, idsOf, type Read, type Stored } from 'app/data/framework';
import type { RoutineDefinition } from 'app/data/routineDefinitions/types';
import { create } from 'app/data/routines/actions';
import type { Routine } from 'app/data/routines/types';
import { siteAttributes } from 'app/data/siteAttributes/selectors';
import { teamsSelector } from 'app/data/teams/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { updateRoutine } from 'app/services/updateRoutine';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { dayjs } from 'app/utils/dates';
import { Layout } from 'app/utils/layout';
import { Reporter, ROUTINE_START } from 'app/utils/reporter';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id } from 'app/utils/types';

import { messages } from './messages';

interface Props {
  /** The execution to change; without it one is started. */
  routine?: Read<Routine>;
  definition?: Stored<RoutineDefinition>;
}

export function RoutineForm({ routine, definition }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const [seen] = useState(routine);
  const [team, setTeam] = useState<Id | null>(idOf(seen?.selectedTeam) ?? null);
  const [tags, setTags] = useState<Id[]>(idsOf(seen?.siteAttributes));
  const [today] = useState(() => dayjs().format('LL'));
  const name = routine?.name || `${definition?.name ?? ''} - ${today}`;
  const siteId = definition?.site ?? routine?.site;

  const stored = useShallowEqualSelector({ teams: teamsSelector, tags: siteAttributes });
  const createRoutine = useActions(create);

  /** The workflow leads to the new routine. */
  function start({ id: routineDefinition }: Stored<RoutineDefinition>) {
    createRoutine({ name, routineDefinition, selectedTeam: team, siteAttributes: tags });
    void Reporter.track(ROUTINE_START, {
      name,
      routineDefinition,
      hasTeam: team !== null,
      hasSiteAttributes: tags.length > 0,
    });
  }

  function save() {
    if (seen) {
      updateRoutine(seen, { selectedTeam: team, siteAttributes: tags });
      navigation.pop();
    } else if (definition) start(definition);
  }

  return (
    <EditorPage
      title={formatMessage(seen ? messages.editTitle : messages.startTitle)}
      mainActionText={formatMessage(seen ? sharedMessages.save : sharedMessages.start)}
      canSave
      asksFirst={false}
      onSave={save}
    >
      <ScrollView contentContainerStyle={styles.form}>
        <TextField
          label={formatMessage(messages.nameLabel)}
          value={name}
          multiline
          editable={false}
        />
        <DetailRow
          title={formatMessage(sharedMessages.team)}
          subtitle={team ? stored.teams[team]?.name : undefined}
          onPress={() =>
            navigation.navigate('RoutineTeamSelect', {
              siteId,
              selectedTeamId: team,
              onSelect: setTeam,
            })
          }
        />
        <DetailRow
          title={formatMessage(sharedMessages.tags)}
          chipValues={tags.map((id) => stored.tags[id]?.name)}
          onPress={() =>
            navigation.navigate('RoutineTagsSelect', {
              presetTags: definition?.presetTags ?? [],
              siteId,
              selectedSiteAttributeIds: tags,
              onSelect: setTags,
            })
          }
        />
      </ScrollView>
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  form: { gap: Layout.scalableHeight(16), padding: Layout.scalableHeight(16) },
});
