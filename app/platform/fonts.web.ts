import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';

import type * as Native from './fonts';

const TYPEFACES = {
  'Inter-Regular': { file: Inter_400Regular, weight: '400' },
  'Inter-Medium': { file: Inter_500Medium, weight: '500' },
  'Inter-SemiBold': { file: Inter_600SemiBold, weight: '600' },
  'Inter-Bold': { file: Inter_700Bold, weight: '700' },
} as const;

const AFTER_THE_START = 2000;

/** A browser draws texts anew when their typeface arrives, so nothing waits for it. */
export function loadTypefaces(): void {
  for (const [name, { file, weight }] of Object.entries(TYPEFACES)) {
    const face = new FontFace(name, `url(${String(file)})`, { weight });
    document.fonts.add(face);
    // If one fails to load, its texts stay in the system's typeface.
    face.load().catch(() => undefined);
  }

  // Icons bring their typefaces when the first of them is drawn; by then somebody may be offline.
  setTimeout(() => {
    for (const icons of [MaterialIcons, MaterialCommunityIcons, Ionicons]) {
      icons
        .loadFont()
        .then(() => document.fonts.load(`16px ${icons.getFontFamily()}`))
        .catch(() => undefined); // they ask again when they are drawn
    }
  }, AFTER_THE_START);
}

/** The system's typefaces draw what Inter lacks, such as Japanese: the weight tells them how bold. */
export const typeface: typeof Native.typeface = (name) => ({
  fontFamily: name,
  fontWeight: TYPEFACES[name].weight,
});
