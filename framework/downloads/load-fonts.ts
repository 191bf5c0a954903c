import { registerFonts } from '@platform/fonts';

export interface BuilderFont {
  name: string;
  /** Where its file lies. */
  link: string;
}

/** Lets texts use the fonts of a property by their names. The device fetches the files by itself. */
export const loadFonts = (fonts: readonly BuilderFont[]): Promise<void> =>
  registerFonts(Object.fromEntries(fonts.map(({ name, link }) => [name, link])));
