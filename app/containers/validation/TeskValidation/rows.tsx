import type { IntlShape } from 'react-intl';

import { CategoryChips } from 'app/components/Chips/CategoryChips';
import type { MaterialGlyph } from 'app/components/Icon/Icon';
import type { StageItem } from 'app/containers/items/StageItemList/StageItemList';
import { isLocked } from 'app/containers/items/TeskReview/impacts';
import type { Impact } from 'app/containers/items/TeskReview/patches';
import type { Judgement } from 'app/data/teskKinds';
import { convert, formatMoney } from 'app/utils/money';
import { Theming } from 'app/utils/theming';
import { durationText } from 'app/utils/timeImpact';

import { JudgementSwitch } from './JudgementSwitch';
import { messages } from './messages';
import type { ValidatedTesk } from './types';

export interface Actions {
  edit: (impact: Impact) => void;
  judge: (judgement: Judgement, isGiven: boolean) => void;
}

type Message = (typeof messages)[keyof typeof messages];

/** What was done, and whether that is true. */
export function implementationRows(
  item: ValidatedTesk,
  intl: IntlShape,
  { edit, judge }: Actions,
): StageItem[] {
  const { categories, given, requiresCoach } = item;
  const isSettled = requiresCoach || given.financial;
  const judgement = judgementRow(item, intl, judge);
  return [
    { key: 'itemTitle', label: intl.formatMessage(messages.summary) },
    {
      key: 'problem',
      title: intl.formatMessage(messages.problem),
      text: item.problem,
      disabled: true,
    },
    {
      key: 'solution',
      title: intl.formatMessage(messages.solution),
      text: item.solution,
      disabled: true,
    },
    {
      key: 'category',
      title: intl.formatMessage(messages.category),
      disabled: isSettled,
      onPress: () => edit('categories'),
      renderValue: categories.length > 0 && <CategoryChips categories={categories} />,
    },
    judgement('implementation', messages.validate, isSettled),
    // A highlight that outlived its validation can still be taken back.
    ...(given.implementation || given.highlight
      ? [judgement('highlight', messages.highlight, requiresCoach)]
      : []),
    ...footer(item.validators.implementation, intl),
  ];
}

/** What it brought. */
export function financialRows(
  item: ValidatedTesk,
  intl: IntlShape,
  { edit, judge }: Actions,
): StageItem[] {
  const { given, requiresCoach } = item;
  const disabled = requiresCoach || !given.implementation;
  const rowOf = (impact: Impact, title: Message, shown: Partial<StageItem>) =>
    ({
      key: impact,
      title: intl.formatMessage(title),
      disabled,
      onPress: () => edit(impact),
      ...shown,
    }) as StageItem;

  const money = (
    impact: 'costReduction' | 'revenue' | 'investment',
    title: Message,
    icon: MaterialGlyph,
    look: Look,
  ) => {
    const amount = Number(item[impact]);
    const converted = convert(amount, item);
    return rowOf(impact, title, {
      text: formatMoney(intl, amount, item.currency),
      subText: converted === undefined ? '' : formatMoney(intl, converted, item.globalCurrency),
      ...(amount !== 0 && { titleIcon: icon, ...look }),
    });
  };
  const time = (impact: 'timeReductionByMonth' | 'timeInvested', title: Message) => {
    const duration = item[impact] ?? null;
    if (duration === null) return rowOf(impact, title, {});
    const text = durationText(intl, duration, impact === 'timeReductionByMonth');
    return rowOf(impact, title, { text, titleIcon: 'access-time', ...looks.time });
  };

  return [
    { key: 'impacts', label: intl.formatMessage(messages.impacts) },
    money('costReduction', messages.costReduction, 'trending-down', looks.saved),
    ...(item.revenue === undefined
      ? []
      : [money('revenue', messages.monthlyRevenue, 'trending-up', looks.money)]),
    money('investment', messages.investment, 'attach-money', looks.money),
    time('timeReductionByMonth', messages.timeReduction),
    time('timeInvested', messages.timeInvested),
    rowOf('estimationExplanation', messages.benefits, {
      text: item.estimationExplanation ?? '',
      disabled: disabled || isLocked('estimationExplanation', item),
    }),
    ...(given.implementation
      ? [judgementRow(item, intl, judge)('financial', messages.validate, requiresCoach, false)]
      : []),
    ...footer(item.validators.financial, intl),
  ];
}

/** Two switches say "Validate": what they stand under tells them apart for those who don't see it. */
const cards: Record<Judgement, Message[]> = {
  implementation: [messages.summary],
  financial: [messages.impacts],
  highlight: [],
};

const judgementRow =
  (item: ValidatedTesk, intl: IntlShape, judge: Actions['judge']) =>
  (judgement: Judgement, title: Message, disabled: boolean, isDimmed = disabled): StageItem => ({
    key: judgement,
    title: intl.formatMessage(title),
    disabled: isDimmed,
    titleLeft: (
      <JudgementSwitch
        name={[title, ...cards[judgement]].map((text) => intl.formatMessage(text)).join(': ')}
        value={item.given[judgement]}
        disabled={disabled}
        onChange={(isGiven) => judge(judgement, isGiven)}
      />
    ),
  });

const footer = (name: string, intl: IntlShape): StageItem[] =>
  name ? [{ key: 'footer', footer: intl.formatMessage(messages.validatedBy, { name }) }] : [];

type Look = Pick<StageItem, 'titleIconColor' | 'titleIconBackgroundColor'>;

const { green, purple, teal } = Theming.color;

const looks = {
  saved: { titleIconColor: purple[300], titleIconBackgroundColor: purple[100] },
  money: { titleIconColor: green[300], titleIconBackgroundColor: green[100] },
  time: { titleIconColor: green[300], titleIconBackgroundColor: teal[100] },
} satisfies Record<string, Look>;
