import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import cyrillic from '@fontsource-variable/inter/files/inter-cyrillic-wght-normal.woff2';
import cyrillicExtended from '@fontsource-variable/inter/files/inter-cyrillic-ext-wght-normal.woff2';
import greek from '@fontsource-variable/inter/files/inter-greek-wght-normal.woff2';
import latin from '@fontsource-variable/inter/files/inter-latin-wght-normal.woff2';
import latinExtended from '@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2';
import vietnamese from '@fontsource-variable/inter/files/inter-vietnamese-wght-normal.woff2';
import ranges from '@fontsource-variable/inter/unicode.json';

import type * as Native from './fonts';

/** Each holds all weights of its letters; a browser fetches one when it first draws such a letter. */
const FILES = [
  [latin, ranges.latin],
  [latinExtended, ranges['latin-ext']],
  [cyrillic, ranges.cyrillic],
  [cyrillicExtended, ranges['cyrillic-ext']],
  [greek, ranges.greek],
  [vietnamese, ranges.vietnamese],
] as const;

const WEIGHTS = {
  'Inter-Regular': '400',
  'Inter-Medium': '500',
  'Inter-SemiBold': '600',
  'Inter-Bold': '700',
} as const;

const AFTER_THE_START = 2000;

/** A browser draws texts anew when their typeface arrives, so nothing waits for it. */
export function loadTypefaces(): void {
  for (const [file, unicodeRange] of FILES) {
    const face = new FontFace('Inter', `url(${file})`, {
      weight: '100 900',
      unicodeRange,
      display: 'swap', // else texts are invisible for up to three seconds
    });
    document.fonts.add(face);
    // Every screen has these letters. If they fail to load, texts stay in the system's typeface.
    if (file === latin) face.load().catch(() => undefined);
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

/** The system draws what Inter lacks, such as Japanese, without serifs: the weight tells how bold. */
export const typeface: typeof Native.typeface = (name) => ({
  fontFamily: 'Inter, System',
  fontWeight: WEIGHTS[name],
});
