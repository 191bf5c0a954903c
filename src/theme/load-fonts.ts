import { registerFonts } from '@platform/fonts';
import { fontFiles } from './font-files';

/** Gives the theme's font families their faces. Text that is drawn earlier changes its face when this is done. */
export const loadFonts = () => registerFonts(fontFiles);
