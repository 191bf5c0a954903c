import type { registerFonts } from '@platform/fonts';
import { bebasNeue, ghotamBlack, ghotamBold, ghotamBook, ghotamLight, ghotamMedium } from './fonts';

/** By the family's name. */
export const fontFiles: Parameters<typeof registerFonts>[0] = {
  [bebasNeue]: require('@expo-google-fonts/bebas-neue/400Regular/BebasNeue_400Regular.ttf'),
  [ghotamLight]: require('@expo-google-fonts/montserrat/300Light/Montserrat_300Light.ttf'),
  [ghotamBook]: require('@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf'),
  [ghotamMedium]: require('@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'),
  [ghotamBold]: require('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'),
  [ghotamBlack]: require('@expo-google-fonts/montserrat/900Black/Montserrat_900Black.ttf'),
};
