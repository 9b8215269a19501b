/*
 * Shows the brush colours as a row of round buttons and reports the name of the one pressed. The
 * selection is kept by the parent, and the parent looks up the colour value by that name.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '../pressable';
import { buttonStyles, WHITE } from './IconButton';

/** Seen on metal, wood and concrete alike. */
export const COLOURS = {
  red: '#e53935',
  yellow: '#fdd835',
  blue: '#1e88e5',
  white: '#ffffff',
  black: '#000000',
};
/**
 * Taken from the keys above, so a new colour also demands its label wherever labels are typed by
 * this.
 */
export type ColourName = keyof typeof COLOURS;

type Props = {
  labels: Record<ColourName, string>;
  selected: ColourName;
  onSelect: (name: ColourName) => void;
};

export function Palette({ labels, selected, onSelect }: Props) {
  // Object.keys is typed as plain strings, hence the cast. The buttons follow the order in which
  // COLOURS lists its names.
  return (Object.keys(COLOURS) as ColourName[]).map((name) => (
    <Pressable
      key={name}
      accessibilityRole="button"
      accessibilityLabel={labels[name]}
      accessibilityState={{ selected: name === selected }}
      style={buttonStyles.button}
      onPress={() => onSelect(name)}
    >
      <View style={[styles.ring, name === selected && styles.selected]}>
        <View style={[styles.colour, { backgroundColor: COLOURS[name] }]} />
      </View>
    </Pressable>
  ));
}

/**
 * The ring has its border even when unselected, only transparent, so a selection doesn't shift the
 * layout. The grey rim keeps black visible on the editor's black screen.
 */
const styles = StyleSheet.create({
  ring: { padding: 3, borderRadius: 18, borderWidth: 2, borderColor: 'transparent' },
  selected: { borderColor: WHITE },
  colour: { width: 24, height: 24, borderRadius: 12, borderWidth: 1, borderColor: '#9e9e9e' },
});
