import type { IntlShape } from 'react-intl';

import { idOf } from 'app/data/framework';
import type { Duration } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { getStore } from 'app/state/store';
import { AppConfig } from 'app/utils/config';
import { convert, currencySymbol, moneyText } from 'app/utils/money';
import { sharedMessages } from 'app/utils/sharedMessages';
import { editedDuration, enteredDuration, TimeImpact } from 'app/utils/timeImpact';
import type { Category, Id } from 'app/utils/types';

import { changeOf, isMonthly, isSet, nextRow } from './impacts';
import type { Impact, ImpactValues } from './patches';
import type { ReviewKind, ReviewRow } from './types';

interface Review<Item, Patch> {
  kind: ReviewKind<Item, Patch>;
  intl: IntlShape;
  /** Of the view: its stack holds the editors. */
  navigation: Navigation;
}

/** Opens the editor of one impact, with what the store holds by now. */
export function editImpact<Item extends { _id: Id } | { id: Id }, Patch>(
  review: Review<Item, Patch>,
  row: ReviewRow,
  open: Navigation['navigate'] = review.navigation.navigate,
): void {
  const { kind, intl, navigation } = review;
  const state = getStore().getState();
  const item = kind.item(state);
  const impacts = kind.impacts(state);
  if (!item || !impacts) return;

  const title = intl.formatMessage(row.title);
  const next = nextRow(kind, row, impacts);
  const save = <I extends Impact>(impact: I, value: ImpactValues[I], isReported = true) =>
    kind.save(item, kind.patches[impact](value), isReported ? changeOf(kind, impact) : undefined);
  const leave = () => navigation.popToTop();
  const buttons = <Value>(saveIt: (value: Value) => void) => ({
    mainActionText: intl.formatMessage(next ? sharedMessages.next : sharedMessages.save),
    mainActionOnPress(value: Value) {
      saveIt(value);
      if (next) editImpact(review, next, navigation.replace);
      else leave();
    },
    onSave(value: Value) {
      saveIt(value);
      leave();
    },
  });

  switch (row.impact) {
    case 'costReduction':
    case 'investment':
    case 'revenue': {
      const { currency, globalCurrency } = impacts;
      const { monthlyConversion, monthlySuffix } = kind.texts;
      const amount = impacts[row.impact];
      const perMonth = isMonthly(row.impact);
      open(row.route, {
        title,
        label: intl.formatMessage(row.label),
        prefix: currencySymbol(intl, currency),
        suffix: perMonth ? intl.formatMessage(monthlySuffix, { currency }) : currency,
        description(digits) {
          const converted = convert(digits, impacts);
          if (converted === undefined) return null;
          const text = moneyText(intl, Math.round(converted), globalCurrency);
          return perMonth
            ? intl.formatMessage(monthlyConversion, { amount: text, currency: globalCurrency })
            : `${text} ${globalCurrency}`;
        },
        maxLength: AppConfig.maxTeskNumberPropertyLength,
        initialValue: isSet(amount) ? Number(amount) : null,
        ...buttons((digits: string) => save(row.impact, digits)),
        onClose: leave,
      });
      return;
    }
    case 'timeReductionByMonth':
    case 'timeInvested': {
      const isReduction = row.impact === 'timeReductionByMonth';
      open(row.route, {
        title,
        label: intl.formatMessage(row.label),
        availableTimeUnits: isReduction
          ? TimeImpact.getPickerOptionsFotTimeReduction()
          : TimeImpact.getPickerOptionsFotTimeInvested(),
        maxLength: isReduction
          ? AppConfig.maxTeskNumberTimePropertyLength
          : AppConfig.maxTeskNumberPropertyLength,
        ...editedDuration(impacts[row.impact]),
        ...buttons((duration: Duration) => save(row.impact, enteredDuration(duration))),
        onClose: leave,
      });
      return;
    }
    case 'estimationExplanation':
      open(row.route, {
        title,
        item: idOf(item),
        placeholder: intl.formatMessage(row.placeholder),
        maxLength: AppConfig.maxQuickActionTextPropertyLength,
        initialValue: impacts.estimationExplanation ?? '',
        ...buttons((text: string) => save(row.impact, text)),
        closeActionOnPress: leave,
      });
      return;
    case 'categories': {
      const close = () => navigation.pop();
      const saveAndClose = (isReported: boolean) => (categories: Category[]) => {
        save(row.impact, categories, isReported);
        close();
      };
      open(row.route, {
        title,
        mainActionText: intl.formatMessage(sharedMessages.save),
        sites: impacts.site,
        initialValue: impacts.categories,
        mainActionOnPress: saveAndClose(!kind.reportsBenefitsOnLeaving),
        onSave: saveAndClose(true),
        onClose: close,
      });
    }
  }
}
