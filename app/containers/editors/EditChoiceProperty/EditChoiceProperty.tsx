import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Checkbox } from 'app/components/Checkbox/Checkbox';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { List } from 'app/components/List/List';
import { RadioButton } from 'app/components/RadioButton/RadioButton';
import type { ChoiceOption, ChoiceRouteName } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';

/** One or several of the options that the screen below hands over; it also gets what was chosen. */
export function EditChoiceProperty({ navigation }: { navigation: Navigation<ChoiceRouteName> }) {
  // What the caller passes later is about its own next question.
  const [{ options = [], multiple = false, saveOnPress = true, ...params }] = useState(
    navigation.state.params,
  );
  const [initial] = useState(() => options.filter((option) => option.checked));
  // In the order in which they were ticked, which is also that of the result.
  const [chosen, setChosen] = useState(multiple ? initial : initial.slice(0, 1));
  const isChanged = multiple && !isSameList(chosen, initial);

  function pick(option: ChoiceOption) {
    // Sliding away, the list still hears a finger that lands on another row.
    if (chosen.includes(option) || !navigation.isFocused()) return;
    setChosen([option]);
    navigation.pop();
    if (saveOnPress) option.onPress?.(option.callbackValue);
  }

  function toggle(option: ChoiceOption) {
    const next = chosen.includes(option)
      ? chosen.filter((one) => one !== option)
      : [...chosen, option];
    setChosen(next);
    if (saveOnPress) option.onPress?.(valuesOf(next));
  }

  return (
    <EditorPage
      title={params.title}
      leftIconName={params.leftIconName}
      mainActionText={params.mainActionText}
      canSave={isChanged}
      onSave={() => params.onMainActionPress?.(valuesOf(chosen))}
      onClose={params.leftIconOnPress}
    >
      <View role={multiple ? 'group' : 'radiogroup'} style={styles.fill}>
        <List
          data={options}
          extraData={chosen}
          keyExtractor={({ key }) => String(key)}
          contentContainerStyle={styles.options}
          renderItem={({ item: option }) =>
            multiple ? (
              <Checkbox
                text={option.text}
                checked={chosen.includes(option)}
                onChange={() => toggle(option)}
              />
            ) : (
              <RadioButton
                id={option.key}
                text={option.text}
                checked={chosen.includes(option)}
                onChange={() => pick(option)}
              />
            )
          }
        />
      </View>
    </EditorPage>
  );
}

const valuesOf = (options: ChoiceOption[]) => options.map(({ callbackValue }) => callbackValue);

const isSameList = (some: ChoiceOption[], others: ChoiceOption[]) =>
  some.length === others.length && some.every((option, i) => option === others[i]);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  options: { padding: Layout.scalableHeight(16), paddingTop: Layout.scalableHeight(8) },
});
