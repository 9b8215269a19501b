import { ScrollView, View } from 'react-native';
import { useIntl } from 'react-intl';

import { NoRows } from 'app/components/NoRows/NoRows';
import { useWholeList } from 'app/components/NoRows/useWholeList';
import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { recordsOf, type Read } from 'app/data/framework';
import { fetchList } from 'app/data/groups/actions';
import { FETCH_GROUPS_LIST_REMOTE } from 'app/data/groups/constants';
import { groupsSelector } from 'app/data/groups/selectors';
import type { Group } from 'app/data/groups/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import { NoGroupsIllustration } from 'app/illustrations/NoGroupsIllustration';
import type { GroupDetailsParam } from 'app/services/navigation/routeParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { messageScope } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { GroupRow } from './GroupRow';
import { WarningBanner } from './WarningBanner';

const messages = messageScope('tovima.containers.FilterTeskScreen.GroupsTab', {
  emptyStateTitle: 'Nothing to see here...',
  emptyStateText: 'There are no groups to show',
  alreadySelectedFilter:
    'By selecting a group you will remove the previous filter selected and the Tesk list with be updated accordingly.',
});

interface Props {
  selectedGroup: Id | null;
  setSelectedGroup: (group: Id) => void;
  isFilterApplied: boolean;
}

/** The groups of places that the organisation has saved, one of which the list may be narrowed to. */
export function GroupsTab({ selectedGroup, setSelectedGroup, isFilterApplied }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const groups = useShallowEqualSelector(groupsSelector);

  const fetchGroups = useActions(fetchList);
  const list = useWholeList({
    requestId: FETCH_GROUPS_LIST_REMOTE,
    hasRows: groups.length > 0,
    fetch: fetchGroups,
  });

  if (groups.length === 0) {
    return (
      <NoRows
        showsLoading
        list={list}
        emptyState={
          <PictureNotice
            Picture={NoGroupsIllustration}
            pictureSize={156}
            title={formatMessage(messages.emptyStateTitle)}
            message={formatMessage(messages.emptyStateText)}
          />
        }
      />
    );
  }
  return (
    <ScrollView>
      <WarningBanner
        showBanner={isFilterApplied}
        message={formatMessage(messages.alreadySelectedFilter)}
      />
      <View role="radiogroup">
        {groups.map((group) => (
          <GroupRow
            key={group.id}
            id={group.id}
            title={group.name}
            checked={group.id === selectedGroup}
            onSelect={setSelectedGroup}
            onShowGroupDetails={() =>
              navigation.navigate('GroupDetails', { group: detailsOf(group) })
            }
          />
        ))}
      </View>
    </ScrollView>
  );
}

function detailsOf(group: Read<Group>): GroupDetailsParam {
  const tags = recordsOf(group.siteAttributes);
  const tagsOf = (type: SiteAttribute['type']) => namesOf(tags.filter((tag) => tag.type === type));
  return {
    name: group.name,
    businessUnits: namesOf(group.businessUnits),
    countries: namesOf(group.countries),
    sites: namesOf(group.sites),
    areas: tagsOf('area'),
    products: tagsOf('product'),
    others: tagsOf('other'),
  };
}

/** Of a place that isn't stored here nobody knows the name. */
const namesOf = (places: readonly ({ _id: Id; name: string } | Id)[] | undefined) =>
  recordsOf(places).map(({ _id, name }) => ({ id: _id, name }));
