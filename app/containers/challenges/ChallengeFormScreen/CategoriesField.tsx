import { useIntl } from 'react-intl';

import { TextField } from 'app/components/TextField/TextField';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { categoryText } from 'app/utils/categoryText';
import type { Category, Id } from 'app/utils/types';

import { messages } from './messages';
import { trackForm } from './trackForm';
import { useSummary } from './useSummary';

interface Props {
  siteIds: Id[];
  value: Category[];
  onChange: (changes: { categories: Category[] }) => void;
}

/** What the challenge is good for. */
export function CategoriesField({ siteIds, value, onChange }: Props) {
  const intl = useIntl();
  const summary = useSummary();
  const navigation = useNavigation();

  function apply(categories: Category[]) {
    trackForm('addCategories');
    onChange({ categories });
    navigation.pop();
  }

  const choose = () =>
    navigation.navigate('ChallengeSettingsCategories', {
      title: intl.formatMessage(messages.category),
      mainActionText: intl.formatMessage(messages.save),
      initialValue: value,
      sites: siteIds,
      mainActionOnPress: apply,
      onSave: apply,
      onClose: () => navigation.pop(),
    });

  return (
    <TextField
      label={intl.formatMessage(messages.category)}
      value={summary(value.map((category) => categoryText(category, intl)))}
      onPress={choose}
    />
  );
}
