import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { loadTypefaces } from 'app/platform/fonts';
import { Theming } from 'app/utils/theming';

import { examples } from './examples';

loadTypefaces();

const ALL = '';
const CHOICES = {
  width: { '320': 'Small phone', '390': 'Phone', '820': 'Wide' },
  text: { '1': 'Usual texts', '1.3': 'Large', '1.6': 'Very large' },
  language: { en: 'English', de: 'Deutsch', ru: 'Русский', ja: '日本語' },
};
const START = { show: ALL, width: '390', text: '1', language: 'en' };

/** On a wide window: the components by name, and a phone's screen that shows the chosen one. */
export function App() {
  const [wishes, setWishes] = useState(() => ({
    ...START,
    ...Object.fromEntries(new URLSearchParams(window.location.search)),
  }));
  const query = new URLSearchParams(wishes).toString();
  useEffect(() => window.history.replaceState(null, '', `?${query}`), [query]);

  const choose = (wish: Partial<typeof START>) => setWishes({ ...wishes, ...wish });
  return (
    <View style={styles.page}>
      <ScrollView style={styles.names}>
        {[ALL, ...examples.map(({ name }) => name)].map((name) => (
          <Choice
            key={name}
            text={name || 'All components'}
            isChosen={name === wishes.show}
            onPress={() => choose({ show: name })}
          />
        ))}
      </ScrollView>
      <View style={styles.stage}>
        <View style={styles.settings}>
          {Object.entries(CHOICES).map(([setting, values]) => (
            <View key={setting} style={styles.setting}>
              {Object.entries(values).map(([value, text]) => (
                <Choice
                  key={value}
                  text={text}
                  isChosen={value === wishes[setting as keyof typeof CHOICES]}
                  onPress={() => choose({ [setting]: value })}
                />
              ))}
            </View>
          ))}
        </View>
        {/* A window of its own, so that the components measure a phone's screen. */}
        <iframe
          title="Gallery"
          src={`?${query}`}
          style={{ flex: 1, width: Number(wishes.width), border: 0, borderRadius: 12 }}
        />
      </View>
    </View>
  );
}

function Choice(choice: { text: string; isChosen: boolean; onPress: () => void }) {
  return (
    <Touchable
      aria-pressed={choice.isChosen}
      onPress={choice.onPress}
      style={[styles.choice, choice.isChosen && styles.chosen]}
    >
      <Typography scale={SCALES.BODY2}>{choice.text}</Typography>
    </Touchable>
  );
}

const { ui, white } = Theming.color;

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', backgroundColor: ui[300] },
  names: { flexGrow: 0, width: 240, padding: 12, backgroundColor: white },
  stage: { flex: 1, alignItems: 'center', gap: 16, padding: 16 },
  settings: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  setting: { flexDirection: 'row', padding: 4, borderRadius: 8, backgroundColor: white },
  choice: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 6 },
  chosen: { backgroundColor: ui[300] },
});
