import type { registerFonts } from '@platform/fonts.web';
import { bebasNeue, ghotamBlack, ghotamBold, ghotamBook, ghotamLight, ghotamMedium } from './fonts';

const montserrat = require('@fontsource-variable/montserrat/files/montserrat-latin-wght-normal.woff2');

/** The same faces, compressed and with the letters of western languages only; all weights come in one file. */
export const fontFiles: Parameters<typeof registerFonts>[0] = {
  [bebasNeue]: require('@fontsource/bebas-neue/files/bebas-neue-latin-400-normal.woff2'),
  [ghotamLight]: { file: montserrat, weight: 300 },
  [ghotamBook]: { file: montserrat, weight: 400 },
  [ghotamMedium]: { file: montserrat, weight: 500 },
  [ghotamBold]: { file: montserrat, weight: 700 },
  [ghotamBlack]: { file: montserrat, weight: 900 },
};
