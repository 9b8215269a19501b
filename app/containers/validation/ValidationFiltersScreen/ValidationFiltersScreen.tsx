import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useIntl } from 'react-intl';

import { ChoiceSection } from 'app/components/ChoiceSection/ChoiceSection';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { useFilterTexts } from 'app/containers/validation/useFilterTexts';
import type { Navigation } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.TesksValidationScreen', {
  filtersTitle: 'Filters',
  applyButton: { id: 'apply', text: 'Apply' },
  type: { id: 'teskType', text: 'Tesk type' },
  area: 'Area',
  validation: 'Validation',
});

const FILTERS = ['type', 'area', 'validation'] as const;

/** Narrows the list of what is to be validated, which hears of it on Apply only. */
export function ValidationFiltersScreen({
  navigation,
}: {
  navigation: Navigation<'ValidationFilters'>;
}) {
  const { formatMessage } = useIntl();
  const { textOf, valuesOf } = useFilterTexts();
  const [{ selectedFilters, onApply }] = useState(navigation.state.params);
  const [filters, setFilters] = useState(selectedFilters ?? { type: 'all' as const });

  return (
    <EditorPage
      title={formatMessage(messages.filtersTitle)}
      mainActionText={formatMessage(messages.applyButton)}
      canSave
      asksFirst={false}
      onSave={() => {
        onApply(filters);
        navigation.goBack();
      }}
    >
      <ScrollView>
        {FILTERS.map((filter) => (
          <ChoiceSection
            key={filter}
            title={formatMessage(messages[filter])}
            options={valuesOf[filter].map((value) => ({ value, label: textOf(filter, value) }))}
            chosen={filters[filter]}
            onChoose={(value) => setFilters({ ...filters, [filter]: value })}
          />
        ))}
      </ScrollView>
    </EditorPage>
  );
}
