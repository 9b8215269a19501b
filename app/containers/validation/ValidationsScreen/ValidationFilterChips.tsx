import { ChipStrip } from 'app/components/ChipStrip/ChipStrip';
import { useFilterTexts, type Filter } from 'app/containers/validation/useFilterTexts';
import type { ValidationFilters } from 'app/services/navigation/routeParams';

interface Props {
  localFilters: ValidationFilters;
  onSetLocalFilters: (filters: ValidationFilters) => void;
}

/** What narrows the list now, in the order in which it was chosen. */
export function ValidationFilterChips({ localFilters, onSetLocalFilters }: Props) {
  const { textOf } = useFilterTexts();
  const chips = (Object.keys(localFilters) as Filter[]).flatMap((filter) => {
    const value = localFilters[filter];
    if (!value || value === 'all') return [];
    const name = textOf(filter, value);
    return { id: filter, name, onRemove: () => onSetLocalFilters(without(localFilters, filter)) };
  });
  return <ChipStrip removesOnPress chips={chips} />;
}

function without(filters: ValidationFilters, removed: Filter): ValidationFilters {
  if (removed === 'type') return { ...filters, type: 'all' };
  const { [removed]: _, ...others } = filters;
  return others;
}
