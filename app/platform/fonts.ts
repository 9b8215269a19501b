import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { useFonts } from 'expo-font';

/** Whether texts can be drawn: in the app's own typeface, or in the system's if that fails to load. */
export function useFontsReady(): boolean {
  const [isLoaded, error] = useFonts({
    'Inter-Regular': Inter_400Regular,
    'Inter-Bold': Inter_700Bold,
  });
  return isLoaded || error !== null;
}
