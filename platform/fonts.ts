import { loadAsync } from 'expo-font';

/** Makes font files usable as font families. A file is named by its address or its number in the package. */
export const registerFonts = (fonts: Record<string, string | number>): Promise<void> => loadAsync(fonts);
