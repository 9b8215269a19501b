import { useEffect, useEffectEvent } from 'react';

import { LoadedRecord } from 'app/components/LoadedRecord/LoadedRecord';
import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { Spinner } from 'app/components/Spinner/Spinner';
import {
  selectedSiteAttributesSelector,
  siteAttributesSelector,
} from 'app/containers/items/quickActionTags';
import { DateLine } from 'app/containers/items/TeskSettings/DateLine';
import { messages } from 'app/containers/items/TeskSettings/messages';
import { TeskAbout } from 'app/containers/items/TeskSettings/TeskAbout';
import { fetchSingle, updateSingle } from 'app/data/quickActions/actions';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { trackingData } from 'app/data/quickActions/trackingData';
import type { Navigation } from 'app/services/navigation/types';
import { quickActionPermissions } from 'app/services/permissions/permissions';
import { trackQuickActionUpdate } from 'app/services/trackTeskUpdate';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { activeQuickActionId } from 'app/state/appState/selectors';

import { currentQuickActionSelector, isLoading } from './selectors';

type Props = { navigation: Navigation<'QuickActionSettings'> };

export function QuickActionSettingsScreen({ navigation }: Props) {
  const { quickAction, quickActionId, currentTesk, loading, tracking, ...state } =
    useShallowEqualSelector({
      quickAction: activeQuickAction,
      quickActionId: activeQuickActionId,
      currentTesk: currentQuickActionSelector,
      loading: isLoading,
      tracking: trackingData,
      permissions: quickActionPermissions,
      siteAttributes: siteAttributesSelector,
      selectedSiteAttributes: selectedSiteAttributesSelector,
    });
  const actions = useActions({ fetchSingle, updateSingle });

  // Its challenge may be known to the back end alone. A translation would go with the answer.
  const fetchChallenge = useEffectEvent(() => {
    if (quickAction && !currentTesk?.challenge && !quickAction.isTranslated)
      actions.fetchSingle(quickActionId);
  });
  useEffect(() => fetchChallenge(), []);

  return (
    <LoadedRecord
      fetch={(onEnd) => actions.fetchSingle(quickActionId, onEnd)}
      removed={<NotFoundComponent />}
    >
      {quickAction && currentTesk && (
        <TeskAbout
          {...state}
          navigation={navigation}
          teskType="quickAction"
          currentTesk={currentTesk}
          onUpdate={(changes) => actions.updateSingle(changes, quickAction)}
          onUpdatePlace={(place, tags) =>
            actions.updateSingle({ location: { ...place, ...(tags && { tags }) } }, quickAction)
          }
          track={(change) => trackQuickActionUpdate(currentTesk.id, tracking ?? {}, change)}
        >
          {loading && <Spinner />}
          <DateLine label={messages.createdOn} date={currentTesk.createdAt} />
          <DateLine label={messages.completedOn} date={currentTesk.completedAt} />
        </TeskAbout>
      )}
    </LoadedRecord>
  );
}
