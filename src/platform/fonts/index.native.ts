import { Inter_300Light } from '@expo-google-fonts/inter/300Light';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { loadAsync } from 'expo-font';
import { fontFamily } from '../../theme';

const { bold, italic, light, medium, regular, semiBold } = fontFamily.primary;

/** Settles when texts can be drawn in the faces of the theme; without them the phone's own face does. */
export const fontsReady: Promise<unknown> = loadAsync({
  [light]: Inter_300Light,
  [regular]: Inter_400Regular,
  [italic]: Inter_400Regular_Italic,
  [medium]: Inter_500Medium,
  [semiBold]: Inter_600SemiBold,
  [bold]: Inter_700Bold,
}).catch(() => undefined);
