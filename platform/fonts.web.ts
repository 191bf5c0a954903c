import type { SamePort } from './port';

export type Port = SamePort<typeof import('./fonts'), typeof import('./fonts.web')>;

/**
 * The browser fetches a face when the first text needs it, and draws that text in another one until then. It
 * gives up a face that didn't arrive, so a new one takes the place when there is a connection again.
 */
function register(family: string, source: string | number) {
  const face = new FontFace(family, `url(${JSON.stringify(source)})`, { display: 'swap' });
  document.fonts.add(face);
  const renew = () => {
    document.fonts.delete(face);
    register(family, source);
  };
  face.loaded.catch(() => window.addEventListener('online', renew, { once: true }));
}

export async function registerFonts(fonts: Record<string, string | number>) {
  for (const [family, source] of Object.entries(fonts)) register(family, source);
}
