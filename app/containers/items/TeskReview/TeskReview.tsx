import { useIntl, type IntlShape } from 'react-intl';

import { CategoryChips } from 'app/components/Chips/CategoryChips';
import type { CommunityGlyph } from 'app/components/Icon/Icon';
import { MonetaryItem } from 'app/containers/items/StageItemList/MonetaryItem';
import { StageItemList, type StageItem } from 'app/containers/items/StageItemList/StageItemList';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { convert, moneyWithCode } from 'app/utils/money';
import { Theming } from 'app/utils/theming';
import { durationText } from 'app/utils/timeImpact';
import type { Id } from 'app/utils/types';

import { editImpact } from './editImpact';
import { isComplete, isLocked, isMonthly, isSet } from './impacts';
import type { ReviewImpacts, ReviewKind, ReviewRow } from './types';

interface Props<Item, Patch> {
  kind: ReviewKind<Item, Patch>;
  readOnly: boolean;
}

/** What came of an item: everything can be answered, nothing has to be. */
export function TeskReview<Item extends { _id: Id } | { id: Id }, Patch>({
  kind,
  readOnly,
}: Props<Item, Patch>) {
  const intl = useIntl();
  const navigation = useNavigation();
  const impacts = useShallowEqualSelector(kind.impacts);
  if (!impacts) return null;

  const stageComplete = isComplete(impacts);
  const label = intl.formatMessage(stageComplete ? kind.texts.complete : kind.texts.incomplete);
  const [first] = kind.cards.flat();
  const itemOf = (row: ReviewRow): StageItem => ({
    key: row.impact,
    title: intl.formatMessage(row.question),
    disabled: readOnly || isLocked(row.impact, impacts),
    onPress: () => editImpact({ kind, intl, navigation }, row),
    ...(row === first && { label, stageComplete }),
    ...answer(row, impacts, kind.isRounded, intl),
  });
  return (
    <>
      {kind.cards.map((rows) => (
        <StageItemList key={rows[0]?.impact} items={rows.map(itemOf)} />
      ))}
    </>
  );
}

/** How a row shows what it holds. A figure takes the place of its question. */
function answer(
  row: ReviewRow,
  impacts: ReviewImpacts,
  isRounded: boolean,
  intl: IntlShape,
): Pick<StageItem, 'hideTitle' | 'renderValue' | 'text'> {
  if (row.impact === 'estimationExplanation') {
    return { text: impacts.estimationExplanation ?? undefined };
  }
  if (row.impact === 'categories') {
    const { categories } = impacts;
    return { renderValue: categories.length > 0 && <CategoryChips categories={categories} /> };
  }

  const value = impacts[row.impact];
  if (!isSet(value)) return {};
  const tile = { ...looks[row.impact], title: intl.formatMessage(row.tile) };
  if (row.impact === 'timeReductionByMonth' || row.impact === 'timeInvested') {
    const text = durationText(intl, value, isMonthly(row.impact));
    return { hideTitle: true, renderValue: <MonetaryItem {...tile} value={text} /> };
  }
  const textOf = (amount: number, currency: string) =>
    moneyWithCode(intl, isRounded ? Math.round(amount) : amount, currency);
  const converted = convert(value, impacts);
  return {
    hideTitle: true,
    renderValue: (
      <MonetaryItem
        {...tile}
        value={textOf(Number(value), impacts.currency)}
        conversion={converted !== undefined && textOf(converted, impacts.globalCurrency)}
      />
    ),
  };
}

const { blue, green, purple, teal } = Theming.color;

const look = (iconName: CommunityGlyph, background: string, color: string) => ({
  iconName,
  iconContainerBackground: background,
  iconStyle: { color },
});

const looks = {
  costReduction: look('chevron-double-down', purple[100], purple[300]),
  investment: look('currency-usd', green[100], green[300]),
  revenue: look('chevron-double-up', blue[100], blue[300]),
  timeReductionByMonth: look('clock-outline', teal[100], green[300]),
  timeInvested: look('clock-outline', teal[100], green[300]),
};
