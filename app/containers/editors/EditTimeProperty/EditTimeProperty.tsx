import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { useLimit } from 'app/components/Input/useLimit';
import { PickerField } from 'app/components/PickerField/PickerField';
import { TextField } from 'app/components/TextField/TextField';
import type { EditTimeParams } from 'app/services/navigation/editorParams';
import type { Navigation, RoutesWith } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import type { TimeUnit } from 'app/utils/timeImpact';
import { useWholeNumber } from 'app/utils/useWholeNumber';

type Props = {
  navigation: Navigation<RoutesWith<EditTimeParams>>;
};

/** A duration, as a count of one of the units offered. */
export function EditTimeProperty({ navigation }: Props) {
  const { digitsIn, onFocus } = useWholeNumber();
  const [params] = useState(navigation.state.params);
  const { availableTimeUnits = [], maxLength = Infinity } = params;
  const initialValue = params.initialValue ?? '';
  const [value, setValue] = useState(initialValue);
  const most = useLimit(value.length, maxLength);
  const [timeUnit, setTimeUnit] = useState(params.initialUnit ?? null);
  const [isPicking, setPicking] = useState(false);
  const isChanged = value !== initialValue || timeUnit !== (params.initialUnit ?? null);
  const togglePicker = () => setPicking((last) => !last);

  function change(text: string) {
    const digits = digitsIn(text, value);
    if (digits.length <= most) setValue(digits);
  }

  return (
    <EditorPage
      title={params.title}
      mainActionText={params.mainActionText}
      canSave={value !== '' && isChanged}
      onSave={() => params.mainActionOnPress?.({ value, timeUnit })}
      onSaveAndClose={() => (params.onSave ?? params.mainActionOnPress)?.({ value, timeUnit })}
      onClose={params.onClose}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TextField
          autoFocus
          label={params.label}
          value={value}
          keyboardType="number-pad"
          inputMode="numeric"
          returnKeyType="done"
          enablesReturnKeyAutomatically
          onFocus={onFocus}
          onChangeText={change}
        />
        <PickerField
          options={availableTimeUnits}
          value={timeUnit}
          pickerVisible={isPicking}
          onPress={togglePicker}
          onClose={togglePicker}
          onChange={(unit) => setTimeUnit(unit as TimeUnit)}
        />
      </ScrollView>
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: Layout.scalableHeight(16), gap: Layout.scalableHeight(16) },
});
