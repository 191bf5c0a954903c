import type { FontFiles } from './font-files';
import { bebasNeue, ghotamBlack, ghotamBold, ghotamBook, ghotamLight, ghotamMedium } from './fonts';

/** The same faces, compressed and with the letters of western languages only. */
export const fontFiles: FontFiles = {
  [bebasNeue]: require('@fontsource/bebas-neue/files/bebas-neue-latin-400-normal.woff2'),
  [ghotamLight]: require('@fontsource/montserrat/files/montserrat-latin-300-normal.woff2'),
  [ghotamBook]: require('@fontsource/montserrat/files/montserrat-latin-400-normal.woff2'),
  [ghotamMedium]: require('@fontsource/montserrat/files/montserrat-latin-500-normal.woff2'),
  [ghotamBold]: require('@fontsource/montserrat/files/montserrat-latin-700-normal.woff2'),
  [ghotamBlack]: require('@fontsource/montserrat/files/montserrat-latin-900-normal.woff2'),
};
