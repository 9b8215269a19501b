import { LoadedRecord } from 'app/components/LoadedRecord/LoadedRecord';
import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { DateLine } from 'app/containers/items/TeskSettings/DateLine';
import { messages } from 'app/containers/items/TeskSettings/messages';
import { TeskAbout } from 'app/containers/items/TeskSettings/TeskAbout';
import { fetchSingle } from 'app/data/tesks/actions';
import { currentTeskSelector } from 'app/data/tesks/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { improvementIdeaPermissions } from 'app/services/permissions/permissions';
import { trackIdeaUpdate } from 'app/services/trackTeskUpdate';
import { updateIdea } from 'app/services/updateIdea';
import { activeImprovementIdeaId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';

import {
  selectedSiteAttributesSelector,
  siteAttributesSelector,
  teskAboutSelector,
} from './selectors';

type Props = { navigation: Navigation<'ImprovementIdeaSettings'> };

export function ImprovementIdeaSettingsScreen({ navigation }: Props) {
  const { idea, currentTesk, ...state } = useShallowEqualSelector({
    idea: currentTeskSelector,
    currentTesk: teskAboutSelector,
    permissions: improvementIdeaPermissions,
    siteAttributes: siteAttributesSelector,
    selectedSiteAttributes: selectedSiteAttributesSelector,
  });
  const id = useShallowEqualSelector(activeImprovementIdeaId);
  const fetchIdea = useActions(fetchSingle);

  return (
    <LoadedRecord fetch={(onEnd) => fetchIdea(id, onEnd)} removed={<NotFoundComponent />}>
      {idea && currentTesk && (
        <TeskAbout
          {...state}
          navigation={navigation}
          teskType="improvementIdea"
          currentTesk={currentTesk}
          onUpdate={(changes) => updateIdea(idea, changes)}
          onUpdatePlace={(place, tags) =>
            updateIdea(idea, { ...place, ...(tags && { siteAttributes: tags }) })
          }
          track={(change) => trackIdeaUpdate({ cycle: currentTesk.teskState, ...change })}
        >
          <DateLine label={messages.createdOn} date={currentTesk.createdAt} />
          <DateLine label={messages.completedOn} date={currentTesk.finishedAt} />
          <DateLine
            label={messages.validatedBy}
            date={currentTesk.implementationValidatedAt}
            by={currentTesk.implementationValidatedBy}
          />
          <DateLine
            label={messages.financiallyValidatedBy}
            date={currentTesk.financialValidatedAt}
            by={currentTesk.financialValidatedBy}
          />
        </TeskAbout>
      )}
    </LoadedRecord>
  );
}
