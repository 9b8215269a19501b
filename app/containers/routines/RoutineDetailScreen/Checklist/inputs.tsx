import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Checkbox } from 'app/components/Checkbox/Checkbox';
import { PickerField } from 'app/components/PickerField/PickerField';
import { RadioButton } from 'app/components/RadioButton/RadioButton';
import { TextField } from 'app/components/TextField/TextField';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { ChecklistItem } from 'app/data/checklists/types';
import type { Read } from 'app/data/framework';
import { isIOS, osName } from 'app/platform/device';
import { Slider } from 'app/platform/slider';
import { decimalSign, numberIn, plainNumber, withSign } from 'app/utils/digits';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  item: Read<ChecklistItem>;
  onChange: (response: ChecklistItem['response']) => void;
}

/** How the items of each type are answered; one of an unknown type can only be read. */
export const inputs: Record<ChecklistItem['type'], ComponentType<Props> | null> = {
  text: ChecklistTextInput,
  select: ChecklistSelectInput,
  checkboxes: ChecklistCheckboxesInput,
  radios: ChecklistRadiosInput,
  number: ChecklistNumberInput,
  scale: ChecklistScaleInput,
  separator: null,
};

function ChecklistTextInput({ item, onChange }: Props) {
  return (
    <TextField
      multiline
      aria-label={item.name}
      value={item.response as string | undefined}
      onChangeText={onChange}
    />
  );
}

function ChecklistSelectInput({ item: { name, options = [], response }, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <PickerField
      options={options.map((option) => ({ label: option.name, value: option.id }))}
      value={response as string | undefined}
      accessibilityLabel={name}
      pickerVisible={isOpen}
      onPress={() => setOpen(true)}
      onClose={() => setOpen(false)}
      onChange={onChange}
    />
  );
}

function ChecklistCheckboxesInput({ item: { options = [], response }, onChange }: Props) {
  const checked = Array.isArray(response) ? response : [];
  const toggle = (id: string) =>
    onChange(checked.includes(id) ? checked.filter((one) => one !== id) : [...checked, id]);
  return (
    <View>
      {options.map(({ id, name }) => (
        <Checkbox key={id} text={name} checked={checked.includes(id)} onChange={() => toggle(id)} />
      ))}
    </View>
  );
}

function ChecklistRadiosInput({ item: { name, options = [], response }, onChange }: Props) {
  return (
    <View role="radiogroup" aria-label={name}>
      {options.map((option) => (
        <RadioButton
          key={option.id}
          id={option.id}
          text={option.name}
          checked={option.id === response}
          onChange={onChange}
        />
      ))}
    </View>
  );
}

/** Keeps what is typed, such as "3,", for as long as it stands for the answer that is stored. */
function ChecklistNumberInput({ item, onChange }: Props) {
  const intl = useIntl();
  const response = typeof item.response === 'number' ? item.response : null;
  const stored = response === null ? '' : plainNumber(response, intl);
  const [typed, setTyped] = useState(stored);
  const text = numberIn(typed, intl) === response ? typed : stored;
  return (
    <TextField
      // The number pad of an iPhone has no minus, and cold rooms are asked about too.
      keyboardType={isIOS ? 'numbers-and-punctuation' : 'numeric'}
      // Of the keyboards that browsers offer this one has a decimal sign.
      inputMode={osName === 'web' ? 'decimal' : undefined}
      aria-label={item.name}
      value={text}
      // A sign alone may be the beginning of a number.
      passwordError={response === null && /[^-−–.,\s]/.test(text)}
      // Shows how it was understood: some write "1.000" for a thousand, and others for one.
      onBlur={() => response !== null && setTyped(stored)}
      onChangeText={(changed) => {
        const next = withSign(decimalSign(intl), changed, text);
        setTyped(next);
        onChange(numberIn(next, intl));
      }}
    />
  );
}

function ChecklistScaleInput({ item, onChange }: Props) {
  const { formatMessage, formatNumber } = useIntl();
  const { name, min = 0, max = 0, steps, response } = item;
  const value = typeof response === 'number' ? response : null;
  return (
    <View>
      <Typography scale={SCALES.LABEL} color={Theming.color.ui[700]}>
        {formatMessage(messages.sliderValueLabel, {
          value: value === null ? formatMessage(messages.noneValueLabel) : formatNumber(value),
        })}
      </Typography>
      <Slider
        accessibilityLabel={name}
        minimum={min}
        maximum={max}
        step={steps}
        value={value ?? min}
        color={Theming.color.blue[300]}
        onChange={onChange}
      />
      <View style={styles.ends}>
        {[min, max].map((end, i) => (
          <Typography key={i} scale={SCALES.LABEL} color={Theming.color.ui[700]}>
            {formatNumber(end)}
          </Typography>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
