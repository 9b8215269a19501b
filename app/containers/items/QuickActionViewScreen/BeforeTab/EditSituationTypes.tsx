import { useState } from 'react';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { useWholeList } from 'app/components/NoRows/useWholeList';
import { Checklist } from 'app/containers/editors/Checklist';
import { updateSingle } from 'app/data/quickActions/actions';
import { idOf } from 'app/data/framework';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import {
  formatSituationTypesForAPI,
  keysByType,
  situationTypeKeys,
  situationTypeLabel,
} from 'app/data/quickActions/situationTypes';
import type { Navigation } from 'app/services/navigation/types';
import {
  areSituationTypesAwaited,
  currentQuickActionSituationTypesSelector,
} from 'app/state/appState/selectors';
import { fetchSituationTypes } from 'app/state/appState/actions';
import { FETCH_SITUATION_TYPES_REMOTE } from 'app/state/appState/constants';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { hasSameMembers } from 'app/utils/hasSameMembers';

import { messages } from './messages';

interface Props {
  navigation: Navigation<'QuickActionEditSituationTypes'>;
}

/** What kinds of problem a quick action shows. */
export function EditSituationTypes({ navigation }: Props) {
  const intl = useIntl();
  const { quickAction, offered, isAwaited } = useShallowEqualSelector({
    quickAction: activeQuickAction,
    offered: currentQuickActionSituationTypesSelector,
    isAwaited: areSituationTypesAwaited,
  });
  const update = useActions(updateSingle);
  const types = useWholeList({
    requestId: FETCH_SITUATION_TYPES_REMOTE,
    hasRows: offered.length > 0,
    fetch: useActions(fetchSituationTypes),
  });
  const site = idOf(quickAction?.location.site);
  const [opened] = useState(quickAction);
  const [chosen, setChosen] = useState(() => keysOf(opened));
  const stored = keysOf(quickAction);

  function save() {
    navigation.state.params.Track.situationTypesUpdate();
    update({ beforePhase: { situationTypes: formatSituationTypesForAPI(chosen) } }, opened);
    navigation.popToTop();
  }

  // What was ticked at first stays in sight, whatever a colleague changes meanwhile.
  const keys = [...situationTypeKeys(offered), ...stored, ...keysOf(opened)];
  const groups = keysByType(keys).map(([type, keys]) => ({
    title: situationTypeLabel(intl, type),
    keys,
  }));
  return (
    <EditorPage
      title={intl.formatMessage(messages.situationTypesTitle)}
      mainActionText={intl.formatMessage(messages.situationTypesMainAction)}
      canSave={!hasSameMembers(chosen, stored)}
      onSave={save}
      onClose={() => navigation.popToTop()}
    >
      <Checklist
        groups={isAwaited ? [] : groups}
        labelOf={(key) => situationTypeLabel(intl, key)}
        chosen={chosen}
        onChange={setChosen}
        isLoading={isAwaited}
        missing={offered.length === 0 && site !== undefined && { ...types, scope: site }}
      />
    </EditorPage>
  );
}

const keysOf = (quickAction: ReturnType<typeof activeQuickAction>) =>
  situationTypeKeys(quickAction?.beforePhase.situationTypes);
