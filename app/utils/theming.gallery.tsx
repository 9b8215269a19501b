import { StyleSheet, Text, View } from 'react-native';

import { typeface } from 'app/platform/fonts';

import { Theming } from './theming';

const scales = Object.entries(Theming.color).filter(([, steps]) => typeof steps === 'object');

const styles = StyleSheet.create({
  step: { flex: 1, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  number: { ...typeface('Inter-Regular'), fontSize: 10 },
  light: { color: Theming.color.white },
});

export const gallery = {
  'Theming.color': (
    <View style={{ padding: 16, gap: 8 }}>
      {scales.map(([name, steps]) => (
        <View key={name} style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
          <Text style={{ width: 56, ...typeface('Inter-Regular'), fontSize: 12 }}>{name}</Text>
          {Object.entries(steps).map(([step, color]) => (
            <View key={step} style={[styles.step, { backgroundColor: color }]}>
              <Text style={[styles.number, Number(step) > 250 && styles.light]}>{step}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  ),
};
