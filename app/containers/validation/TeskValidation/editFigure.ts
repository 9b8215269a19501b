import type { IntlShape } from 'react-intl';

import type { Impact, ImpactValues } from 'app/containers/items/TeskReview/patches';
import type { Duration } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { AppConfig } from 'app/utils/config';
import { editedDuration, enteredDuration, TimeImpact } from 'app/utils/timeImpact';
import type { Category } from 'app/utils/types';

import { messages } from './messages';
import type { ValidatedTesk, ValidationKind } from './types';

interface Validation<Patch> {
  kind: ValidationKind<Patch>;
  item: ValidatedTesk;
  intl: IntlShape;
  navigation: Navigation;
}

/** Opens the editor of one of the figures and texts on which a validation rests. */
export function editFigure<Patch>(
  { kind, item, intl, navigation }: Validation<Patch>,
  impact: Impact,
): void {
  const change = kind.startEdit();
  const close = () => navigation.pop();
  const save = <I extends Impact>(changed: I, value: ImpactValues[I]) => {
    change(kind.patches[changed](value));
    close();
  };
  const texts = {
    title: intl.formatMessage(TITLES[impact]),
    mainActionText: intl.formatMessage(messages.saveAction),
  };

  switch (impact) {
    case 'categories': {
      const saveCategories = (categories: Category[]) => save(impact, categories);
      navigation.navigate('ValidationCategoriesEdit', {
        ...texts,
        sites: item.site,
        initialValue: item.categories,
        mainActionOnPress: saveCategories,
        onSave: saveCategories,
        onClose: close,
      });
      return;
    }
    case 'costReduction':
    case 'revenue':
    case 'investment':
      navigation.navigate('EditFinancialValidationField', {
        ...texts,
        initialValue: Number(item[impact]),
        currency: item.currency,
        organizationCurrency: item.globalCurrency,
        exchangeRateFromGlobal: item.exchangeRate,
        isMonthly: impact !== 'investment',
        mainActionTextOnPress: (amount) => save(impact, amount),
      });
      return;
    case 'timeReductionByMonth':
    case 'timeInvested': {
      const saveDuration = (duration: Duration) => save(impact, enteredDuration(duration));
      const isReduction = impact === 'timeReductionByMonth';
      navigation.navigate('EditTimeValidationField', {
        ...texts,
        label: intl.formatMessage(
          isReduction ? messages.timeReductionLabel : messages.timeInvestedLabel,
        ),
        availableTimeUnits: isReduction
          ? TimeImpact.getPickerOptionsFotTimeReduction()
          : TimeImpact.getPickerOptionsFotTimeInvested(),
        ...editedDuration(item[impact]),
        maxLength: AppConfig.maxTeskNumberTimePropertyLength,
        mainActionOnPress: saveDuration,
        onSave: saveDuration,
        onClose: close,
      });
      return;
    }
    case 'estimationExplanation':
      navigation.navigate('ValidationBenefitsEdit', {
        ...texts,
        item: item.id,
        initialValue: item.estimationExplanation ?? '',
        maxLength: AppConfig.maxQuickActionTextPropertyLength,
        mainActionTextOnPress: (text) => save(impact, text),
        leftIconOnPress: close,
      });
  }
}

const TITLES = {
  categories: messages.category,
  costReduction: messages.costReduction,
  revenue: messages.monthlyRevenue,
  investment: messages.investment,
  timeReductionByMonth: messages.timeReduction,
  timeInvested: messages.timeInvested,
  estimationExplanation: messages.benefitsTitle,
};
