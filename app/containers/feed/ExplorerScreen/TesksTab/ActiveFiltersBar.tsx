import { useIntl } from 'react-intl';

import { ChipStrip } from 'app/components/ChipStrip/ChipStrip';
import { messages, useFilterTexts } from 'app/containers/feed/filterTexts';
import { groupsSelector } from 'app/data/groups/selectors';
import { TESK_TYPES } from 'app/data/tesks/constants';
import type { TeskLocalFilters } from 'app/state/appState/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { Id } from 'app/utils/types';

export interface Narrowing {
  tesksLocalFilters: TeskLocalFilters;
  tesksLocalGroups?: Id | null;
  setTesksLocalFilters: (filters: TeskLocalFilters) => void;
  setTesksLocalGroups: (group: Id | null) => void;
}

/** What narrows the list now, each with a way to take it away. */
export function ActiveFiltersBar({
  tesksLocalFilters: filters,
  tesksLocalGroups: group = null,
  setTesksLocalFilters,
  setTesksLocalGroups,
}: Narrowing) {
  const { formatMessage } = useIntl();
  const { textOf } = useFilterTexts();
  const groups = useShallowEqualSelector(groupsSelector);

  const groupChip = group !== null && {
    id: 'group',
    name: `${formatMessage(messages.group)}: ${groups.find(({ id }) => id === group)?.name ?? ''}`,
    onRemove: () => setTesksLocalGroups(null),
  };
  const filterChips = (Object.keys(filters) as (keyof TeskLocalFilters)[])
    .filter((filter) => filters[filter] && filters[filter] !== TESK_TYPES.ALL)
    .map((filter) => ({
      id: filter,
      name: textOf(filter, filters[filter] as string | true),
      onRemove: () => setTesksLocalFilters(without(filters, filter)),
    }));
  return <ChipStrip removesOnPress chips={groupChip ? [groupChip, ...filterChips] : filterChips} />;
}

/** A type and a switch go back to what they are at first; other filters leave the record. */
function without(filters: TeskLocalFilters, removed: keyof TeskLocalFilters): TeskLocalFilters {
  if (removed === 'type') return { ...filters, type: TESK_TYPES.ALL };
  if (typeof filters[removed] === 'boolean') return { ...filters, [removed]: false };
  const { [removed]: _, ...others } = filters;
  return others;
}
