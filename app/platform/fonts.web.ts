import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';

const TYPEFACES = {
  'Inter-Regular': Inter_400Regular,
  'Inter-Medium': Inter_500Medium,
  'Inter-SemiBold': Inter_600SemiBold,
  'Inter-Bold': Inter_700Bold,
};

const AFTER_THE_START = 2000;

/** A browser draws texts anew when their typeface arrives, so nothing waits for it. */
export function loadTypefaces(): void {
  for (const [name, file] of Object.entries(TYPEFACES)) {
    const typeface = new FontFace(name, `url(${String(file)})`);
    document.fonts.add(typeface);
    // If one fails to load, its texts stay in the system's typeface.
    typeface.load().catch(() => undefined);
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
