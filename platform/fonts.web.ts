import type { SamePort } from './port';

export type Port = SamePort<typeof import('./fonts'), typeof import('./fonts.web')>;

/** The browser fetches a face when the first text needs it, and draws that text in another one until then. */
export async function registerFonts(fonts: Record<string, string | number>) {
  for (const [family, source] of Object.entries(fonts)) {
    document.fonts.add(new FontFace(family, `url(${JSON.stringify(source)})`, { display: 'swap' }));
  }
}
