import { useState } from 'react';
import { View } from 'react-native';

import { Switch } from 'app/platform/pressable';
import { Theming } from 'app/utils/theming';

import { MonetaryItem } from './MonetaryItem';
import { StageItemList, type StageItem } from './StageItemList';

const noop = () => {};
const { green, purple, teal } = Theming.color;
const long =
  'Die Arbeitsplatzsicherheitsüberprüfungsverantwortlichen warten auf Ersatzteile aus Süddeutschland.';

const stage = (disabled: boolean): StageItem[] => [
  {
    key: '1',
    label: 'Stage complete',
    stageComplete: true,
    title: 'What is the problem?',
    text: long,
    disabled,
    onPress: noop,
  },
  { key: '2', title: 'What is the cause?', disabled, onPress: noop },
  { key: '3', title: `${long} Warum?`, disabled, onPress: noop },
];

const values: StageItem[] = [
  {
    key: 'cost',
    hideTitle: true,
    title: 'Cost reduction',
    onPress: noop,
    renderValue: (
      <MonetaryItem
        iconName="chevron-double-down"
        iconContainerBackground={purple[100]}
        iconStyle={{ color: purple[300] }}
        title="Monthly cost reduction"
        value="EUR 12,500.00"
        conversion="USD 13,480.00"
      />
    ),
  },
  {
    key: 'time',
    title: 'Time reduction',
    titleIcon: 'access-time',
    titleIconColor: green[300],
    titleIconBackgroundColor: teal[100],
    text: '3 hours/month',
    subText: 'EUR 120.00',
    footer: 'Validated by Anna Schmidt',
    onPress: noop,
  },
  { key: 'switch', title: 'Highlight', titleLeft: <Switch value />, onPress: noop },
];

function Question({ disabled = false }) {
  const [checkValue, setCheckValue] = useState('yes');
  const radioGroup = [
    { key: 'yes', title: 'Yes' },
    { key: 'no', title: 'No' },
  ];
  const title = 'Did the experiment work?';
  return (
    <StageItemList
      items={[{ key: '1', title, radioGroup, checkValue, disabled, onPress: setCheckValue }]}
    />
  );
}

const padded = (list: React.ReactNode) => <View style={{ padding: 16 }}>{list}</View>;

export const gallery = {
  Default: padded(<StageItemList items={stage(false)} />),
  Disabled: padded(<StageItemList items={stage(true)} />),
  Values: padded(<StageItemList items={values} />),
  Answers: padded(<Question />),
  'Answers, disabled': padded(<Question disabled />),
};
