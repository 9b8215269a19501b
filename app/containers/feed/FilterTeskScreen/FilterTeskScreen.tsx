import { useState } from 'react';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { TabbedView } from 'app/components/TabbedView/TabbedView';
import { groupsSelector } from 'app/data/groups/selectors';
import { dismissKeyboard } from 'app/platform/keyboard';
import { TESKS_INITIAL_LOCAL_FILTERS } from 'app/sagas/teskStream';
import type { Navigation } from 'app/services/navigation/types';
import type { TeskLocalFilters } from 'app/state/appState/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isSame } from 'app/utils/isSame';
import { messageScope } from 'app/utils/messages';
import { FILTER_ADD, GROUP_ADD, Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { filterProperties, groupProperties } from './eventProperties';
import { FiltersTab } from './FiltersTab';
import { GroupsTab } from './GroupsTab';

const messages = messageScope('tovima.containers.FilterTeskScreen', {
  filtersTabTitle: 'Filters',
  groupsTabTitle: 'Groups',
  'header.apply': 'Apply',
});

interface Narrowing {
  filters: TeskLocalFilters;
  group: Id | null;
}

const isFilter = (filters: TeskLocalFilters) => !isSame(filters, TESKS_INITIAL_LOCAL_FILTERS);

/**
 * Narrows the explorer's list of items: by filters, or by a group of places. The one takes away the
 * other. The explorer hears of it on Apply only.
 */
export function FilterTeskScreen({ navigation }: { navigation: Navigation<'FilterTesks'> }) {
  const { formatMessage } = useIntl();
  const [params] = useState(navigation.state.params);
  const [tab, setTab] = useState<number>(params.filterTesksInitialTab ?? 0);
  const groups = useShallowEqualSelector(groupsSelector);
  const [{ filters, group }, setNarrowing] = useState<Narrowing>(() =>
    params.tesksLocalGroups
      ? byGroup(params.tesksLocalGroups)
      : { filters: { ...params.tesksLocalFilters }, group: null },
  );

  function apply() {
    params.setTesksLocalFilters(filters);
    params.setTesksLocalGroups(group);
    if (group) {
      const chosen = groups.find(({ id }) => id === group);
      void Reporter.track(GROUP_ADD, groupProperties(chosen));
    } else {
      void Reporter.track(FILTER_ADD, filterProperties(filters));
    }
    navigation.goBack();
  }

  return (
    <EditorPage
      hideBottomLine
      leftIconName="close"
      mainActionText={formatMessage(messages['header.apply'])}
      canSave
      asksFirst={false}
      onSave={apply}
      onClose={() => navigation.goBack()}
    >
      <TabbedView
        navigationState={{
          index: tab,
          routes: [
            { key: 'filters', title: formatMessage(messages.filtersTabTitle) },
            { key: 'groups', title: formatMessage(messages.groupsTabTitle) },
          ],
        }}
        styles={{ indicator: { backgroundColor: Theming.color.ui[500] } }}
        activeTabColor={Theming.color.blue[300]}
        onIndexChange={(index) => {
          dismissKeyboard();
          setTab(index);
        }}
        renderScene={({ route }) =>
          route.key === 'filters' ? (
            <FiltersTab
              selectedFilters={filters}
              setSelectedFilters={(changed) =>
                setNarrowing({ filters: changed, group: isFilter(changed) ? null : group })
              }
              isGroupApplied={group !== null}
            />
          ) : (
            <GroupsTab
              selectedGroup={group}
              setSelectedGroup={(id) => setNarrowing(byGroup(id))}
              isFilterApplied={isFilter(filters)}
            />
          )
        }
      />
    </EditorPage>
  );
}

const byGroup = (group: Id): Narrowing => ({ filters: TESKS_INITIAL_LOCAL_FILTERS, group });
