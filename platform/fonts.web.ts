import type { SamePort } from './port';
import { afterReconnection } from './reconnection.web';

export type Port = SamePort<typeof import('./fonts'), typeof import('./fonts.web')>;

type FontFile = string | number;
/** One weight of a file that holds them all. It is fetched once for all of them. */
interface FontWeight {
  file: FontFile;
  weight: number;
}

/**
 * The browser fetches a face when the first text needs it, and draws that text in another one until then. It
 * gives up a face that didn't arrive, so a new one takes the place when there is a connection again.
 */
function register(family: string, font: FontFile | FontWeight) {
  const { file, weight } = typeof font === 'object' ? font : { file: font, weight: 400 };
  const face = new FontFace(family, `url(${JSON.stringify(file)})`, { display: 'swap', weight: `${weight}` });
  document.fonts.add(face);
  const renew = () => {
    document.fonts.delete(face);
    register(family, font);
  };
  face.loaded.catch(() => afterReconnection(renew));
}

export async function registerFonts(fonts: Record<string, FontFile | FontWeight>) {
  for (const [family, font] of Object.entries(fonts)) register(family, font);
}
