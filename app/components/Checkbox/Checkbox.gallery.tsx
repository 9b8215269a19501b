import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Theming } from 'app/utils/theming';

import { Checkbox } from './Checkbox';

function Ticked({ checked: start, ...props }: Partial<ComponentProps<typeof Checkbox>>) {
  const [checked, setChecked] = useState(start);
  return (
    <Checkbox text="" {...props} checked={checked} onChange={() => setChecked((was) => !was)} />
  );
}

const { blue, white } = Theming.color;

export const gallery = {
  'Open, ticked, long': (
    <View style={{ paddingHorizontal: 16 }}>
      <Ticked text="Send me a weekly report" />
      <Ticked checked text="Send me email notifications" />
      <Ticked text="Ich möchte über Arbeitsplatzsicherheitsüberprüfungen und Verbesserungsvorschläge meiner Niederlassung wöchentlich benachrichtigt werden." />
    </View>
  ),
  'On a dark ground': (
    <View style={{ paddingHorizontal: 16, backgroundColor: blue[500] }}>
      <Ticked checked text="Email notifications" textColor={white} checkboxColor={white} />
      <Ticked checkboxColor={white}>
        <Typography scale={SCALES.BODY2} color={white}>
          I accept the Terms of Service
        </Typography>
      </Ticked>
    </View>
  ),
};
