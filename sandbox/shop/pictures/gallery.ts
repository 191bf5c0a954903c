import { colours, isColourCode } from '../colours.ts';
import { cuts } from '../cuts.ts';
import { listing } from '../listing.ts';
import { readPicture } from '../product-pictures.ts';
import { type Style, styles } from '../styles.ts';
import type { Window } from './relief.ts';
import type { Piece } from './scene.ts';
import { figureFor, productShot, wear } from './shots.ts';
import type { Shot } from './studio.ts';
import { everywhere } from './things.ts';

function productPicture(name: string): Shot | undefined {
  const picture = readPicture(name);
  return picture && productShot(picture.group, picture.view);
}

/** The best seller of a category, or of the whole shop, in the format of the app's tiles. */
function categoryPicture(id: string): Shot | undefined {
  const best = listing.find(({ categories }) => categories.has(id === 'default' ? 'clothing' : id));
  if (!best) return undefined;
  const { window, ...shot } = productShot(best.group, 'front');
  const height = (window.width * 190) / 162;
  const isWorn = best.categories.has('clothing');
  return {
    ...shot,
    window: { ...window, height, top: window.top + (isWorn ? 0 : (window.height - height) / 2) },
  };
}

/** A piece of the cloth that a colour is dyed on. */
function swatch(code: string): Shot | undefined {
  if (!isColourCode(code)) return undefined;
  const cloth: Piece = {
    dye: 'main',
    form: {
      volumes: [
        [
          [-200, 0, 400, 20, 0],
          [400, 0, 400, 20, 0],
        ],
      ],
    },
    outline: everywhere,
    folds: ['-90,10 0,60 100,40 16', '-100,90 10,70 90,130 14', '-60,150 20,120 110,170 12'],
  };
  return {
    window: { left: -75, top: 10, width: 150, height: 150 },
    pieces: [cloth],
    colours: { main: colours[code].hex },
    cloth: { sheen: 0.05 },
    backdrop: ['FFFFFF', 'FFFFFF'],
  };
}

const isTop = ({ cut }: Style) => /bras|tanks|tops|jackets/.test(cuts[cut].category);

const places = [
  { dye: 'companion', aside: -345 },
  { dye: 'third', aside: 345 },
  { dye: 'main', aside: 0 },
] as const;

/** Three mannequins side by side, each in another outfit of one range. */
function rangePicture(range: string, window: Window): Shot | undefined {
  const clothes = styles.filter(
    (style) => style.range === range && !style.isForBench && cuts[style.cut].category.startsWith('clothing'),
  );
  const tops = clothes.filter(isTop);
  const bottoms = clothes.filter((style) => !isTop(style));
  const figures = places.flatMap(({ dye, aside }, index) => {
    const top = tops[index % tops.length];
    const bottom = bottoms[index % bottoms.length];
    return top && bottom
      ? [{ dye, aside, top, bottom, colour: top.colours[(index + 1) % top.colours.length] ?? 'BLK' }]
      : [];
  });
  return {
    window,
    pieces: figures.flatMap(({ dye, aside, top, bottom }) =>
      [...figureFor(top, 'front'), ...wear(bottom.cut, 'front', dye), ...wear(top.cut, 'front', dye)].map(
        (piece) => ({
          ...piece,
          aside,
        }),
      ),
    ),
    colours: Object.fromEntries(figures.map(({ dye, colour }) => [dye, colours[colour].hex])),
    cloth: { sheen: 0.04 },
    backdrop: ['F1E2D8', 'E0C9BA'],
  };
}

/** By their folders below "/images". */
const rooms: Record<string, (name: string) => Shot | undefined> = {
  products: productPicture,
  categories: categoryPicture,
  swatches: swatch,
  stories: (range) => rangePicture(range, { left: -505, top: 206, width: 1010, height: 1262 }),
  banners: (range) => rangePicture(range, { left: -560, top: 214, width: 1120, height: 672 }),
};

/** How the picture at an address such as "products/SB101_BLK_1_front" is taken. */
export function shotFor(address: string): Shot | undefined {
  const [room = '', name = ''] = address.split('/');
  return rooms[room]?.(name);
}
