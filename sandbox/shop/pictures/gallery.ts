import { colours, isColourCode } from '../colours.ts';
import { type Listed, listing } from '../listing.ts';
import { readPicture } from '../product-pictures.ts';
import { styles } from '../styles.ts';
import { bottoms } from './bottoms.ts';
import { solid } from './forms.ts';
import type { Piece } from './scene.ts';
import { figureFor, isWorn, productShot, wear } from './shots.ts';
import type { Crop, Shot } from './studio.ts';
import { everywhere } from './things.ts';
import { tops } from './tops.ts';

function productPicture(name: string): Shot | undefined {
  const picture = readPicture(name);
  return picture && productShot(picture.group, picture.view);
}

/** The best seller of a category, or of the whole shop, in the format of the app's tiles. */
function categoryPicture(id: string): Shot | undefined {
  const isAsked = ({ categories }: Listed) => categories.has(id === 'default' ? 'clothing' : id);
  // Black sells best everywhere, and would make all tiles look alike.
  const best = listing.find((one) => isAsked(one) && one.group.colour !== 'BLK') ?? listing.find(isAsked);
  if (!best) return undefined;
  const { crop, ...shot } = productShot(best.group, 'front');
  const height = (crop.width * 190) / 162;
  // Clothes are cut at the foot, other things all around.
  const cut = best.categories.has('clothing') ? 0 : (crop.height - height) / 2;
  return { ...shot, crop: { ...crop, height, top: crop.top + cut } };
}

/** A piece of the cloth that a colour is dyed on. */
function swatch(code: string): Shot | undefined {
  if (!isColourCode(code)) return undefined;
  const cloth: Piece = {
    dye: 'main',
    form: solid([-200, 0, 400, 20], [400, 0, 400, 20]),
    outline: everywhere,
    folds: ['-90,10 0,60 100,40 16', '-100,90 10,70 90,130 14', '-60,150 20,120 110,170 12'],
  };
  return {
    crop: { left: -75, top: 10, width: 150, height: 150 },
    pieces: [cloth],
    colours: { main: colours[code].hex },
    cloth: { sheen: 0.05 },
    backdrop: ['FFFFFF', 'FFFFFF'],
  };
}

const places = [
  { dye: 'companion', aside: -345 },
  { dye: 'third', aside: 345 },
  { dye: 'main', aside: 0 },
] as const;

/** Three mannequins side by side, each in another outfit of one range. */
function rangePicture(range: string, crop: Crop): Shot | undefined {
  const clothes = styles.filter((style) => style.range === range && !style.isForBench);
  const wornAs = (garments: object) => clothes.filter(({ cut }) => cut in garments);
  const [above, below] = [wornAs(tops), wornAs(bottoms)];
  const figures = places.flatMap(({ dye, aside }, index) => {
    const [top, bottom] = [above[index % above.length], below[index % below.length]];
    if (!top || !bottom) return [];
    const worn = [bottom.cut, top.cut].filter(isWorn).flatMap((cut) => wear(cut, 'front', dye));
    const colour = top.colours[(index + 1) % top.colours.length] ?? 'BLK';
    return {
      dye,
      colour,
      pieces: [...figureFor(top, 'front'), ...worn].map((piece) => ({ ...piece, aside })),
    };
  });
  if (figures.length === 0) return undefined;
  return {
    crop,
    pieces: figures.flatMap(({ pieces }) => pieces),
    colours: Object.fromEntries(figures.map(({ dye, colour }) => [dye, colours[colour].hex])),
    cloth: { sheen: 0.04 },
    backdrop: ['F1E2D8', 'E0C9BA'],
  };
}

/** By their folders below "/images". */
const rooms = new Map<string, (name: string) => Shot | undefined>([
  ['products', productPicture],
  ['categories', categoryPicture],
  ['swatches', swatch],
  ['stories', (range) => rangePicture(range, { left: -505, top: 206, width: 1010, height: 1262 })],
  ['banners', (range) => rangePicture(range, { left: -560, top: 214, width: 1120, height: 672 })],
]);

/** How the picture at an address such as "products/SB101_BLK_1_front" is taken. */
export function shotFor(address: string): Shot | undefined {
  const [room = '', name = ''] = address.split('/');
  return rooms.get(room)?.(name);
}
