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

for (const [name, file] of Object.entries(TYPEFACES)) {
  const typeface = new FontFace(name, `url(${String(file)})`);
  document.fonts.add(typeface);
  // If one fails to load, its texts stay in the system's typeface.
  typeface.load().catch(() => undefined);
}

/** A browser draws texts anew when their typeface arrives, so nothing waits for it. */
export const useFontsReady = () => true;
