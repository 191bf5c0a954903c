/*
 * Turns a colour group and a view into a shot: the pieces to show, their crop, cloth, backdrop and
 * colours. What can be worn is looked up by cut and stacked from the mannequin outwards, with a
 * companion garment chosen by category, while other cuts take their pieces from the things.
 * Backdrop and skin are drawn from the style's id, so all colours of a style share them.
 */
import type { CategoryId } from '../categories.ts';
import { chance } from '../chance.ts';
import { colours } from '../colours.ts';
import { type CutId, cuts } from '../cuts.ts';
import type { View } from '../product-pictures.ts';
import type { ColourGroup } from '../products.ts';
import type { RangeId } from '../ranges.ts';
import type { Style } from '../styles.ts';
import { bottoms } from './bottoms.ts';
import type { Garment } from './garment.ts';
import { mannequin, type Side } from './mannequin.ts';
import type { Dye, Piece } from './scene.ts';
import { type Cloth, type Crop, crop, grain, type Shot } from './studio.ts';
import { everywhere, sneakers, things } from './things.ts';
import { tops } from './tops.ts';

/**
 * With satisfies the names of the cuts survive as keys; an annotation as a Record would widen them
 * to string, and Worn with them.
 */
const garments = { ...tops, ...bottoms } satisfies Record<string, Garment>;

export type Worn = keyof typeof garments;
export const isWorn = (cut: CutId): cut is Worn => cut in garments;

const cloths: Record<RangeId, Cloth> = {
  halo: { sheen: 0.03 },
  contour: { sheen: 0.09 },
  tempo: { sheen: 0.06 },
  ridge: { sheen: 0.03, pattern: (x) => 0.1 * Math.cos(x * 1.1) },
  drift: { sheen: 0.015, pattern: (x, y) => 0.12 * grain(x, y) },
  breeze: { sheen: 0.015, pattern: (x, y) => 0.1 * grain(x / 9, y) },
  summit: { sheen: 0.025 },
  studio: { sheen: 0.08 },
};

/**
 * At least one value is required, so the fallback to the first in oneOf is never undefined.
 */
type Several<Value> = readonly [Value, ...Value[]];

const backdrops: Several<Shot['backdrop']> = [
  ['F0ECE8', 'DED8D2'],
  ['EFEDEA', 'DADBDB'],
  ['F3EBE4', 'E4D6C9'],
  ['EEEDEC', 'D9D6D6'],
];

const skins: Several<string> = ['DCCDC0', 'C7AD99', 'A58672'];

/** How clothes of one kind are photographed. */
interface Kind {
  worn: Crop;
  detail: Crop;
  alone: Crop;
  /** What the mannequin wears with it; in the same colour, if the two are sold as a set. */
  companion: Worn;
  /**
   * Dyes the companion in the main colour instead of the contrasting one.
   */
  isSet?: true;
}

const top: Kind = {
  worn: crop(206, 620),
  detail: crop(236, 270, -30),
  alone: crop(130, 560),
  companion: 'leggings',
};
const trousers: Kind = {
  worn: crop(588, 774),
  detail: crop(592, 250, -10),
  alone: crop(588, 762),
  companion: 'croppedTank',
};
const kinds: Partial<Record<CategoryId, Kind>> = {
  'clothing-sports_bras': {
    worn: crop(214, 540),
    detail: crop(262, 230, 0),
    alone: crop(165, 360),
    companion: 'ankleLeggings',
    isSet: true,
  },
  'clothing-tights_and_leggings': { ...trousers, companion: 'racerbackBra', isSet: true },
  'clothing-pants': trousers,
  'clothing-shorts': {
    ...trousers,
    worn: crop(590, 560),
    detail: crop(624, 260, 0),
    alone: crop(510, 470),
  },
};

/** The same one for the same text. */
const oneOf = <Value>(list: Several<Value>, about: string): Value =>
  list[Math.floor(chance(about) * list.length)] ?? list[0];

/**
 * Expects six hex digits without a hash. The sum of the three channels is divided by 3 * 255, so
 * 26262A gives (38 + 38 + 42) / 765, about 0.15, which counts as dark below.
 */
const brightnessOf = (hex: string) =>
  [0, 2, 4].reduce((sum, at) => sum + Number.parseInt(hex.slice(at, at + 2), 16), 0) / 765;

/**
 * The dye stands before the spread so that a part's own dye wins; the other way round white cords
 * would take the garment's colour.
 */
export const wear = (cut: Worn, side: Side, dye: Dye): Piece[] =>
  garments[cut][side].map((part) => ({ dye, ...part }));

/** The mannequin in its shoes, or barefoot for what is worn on a mat. */
export function figureFor({ range }: Style, side: Side): Piece[] {
  const body: Piece = {
    dye: 'mannequin',
    form: { ...mannequin[side], volumes: [...mannequin.arms.volumes, ...mannequin[side].volumes] },
    outline: everywhere,
  };
  return range === 'halo' || range === 'ridge' ? [body] : [body, ...sneakers];
}

/** How a colour group is photographed for one of its pictures. */
export function productShot({ style, colour }: ColourGroup, view: View): Shot {
  const { cut, range, id } = style;
  const { hex } = colours[colour];
  const isDark = brightnessOf(hex) < 0.3;
  const look = {
    cloth: cloths[range],
    backdrop: oneOf(backdrops, `${id} backdrop`),
    colours: {
      main: hex,
      mannequin: oneOf(skins, `${id} skin`),
      trim: isDark ? '3A3A3E' : '4A4642',
      companion: isDark ? 'DDD6CC' : '26262A',
    },
  };
  // For these cuts the view makes no difference. Their entry is spread last, so whatever it sets
  // replaces the look.
  if (!isWorn(cut)) return { ...look, ...things[cut] };

  const side = view === 'back' ? 'back' : 'front';
  // Categories without an entry are photographed as tops.
  const kind = kinds[cuts[cut].category] ?? top;
  const garment = wear(cut, side, 'main');
  if (view === 'garment') {
    // Through the neckline one sees the inside of the back.
    const pieces = [...wear(cut, 'back', 'main'), ...garment];
    return { ...look, pieces, crop: kind.alone, backdrop: ['FFFFFF', 'FFFFFF'] };
  }
  // It shows the same side as the garment and goes beneath it in the list, so a top falls over the
  // waist of its leggings.
  const companion = wear(kind.companion, side, kind.isSet ? 'main' : 'companion');
  return {
    ...look,
    pieces: [...figureFor(style, side), ...companion, ...garment],
    crop: view === 'outfit' ? crop(206, 1030) : view === 'detail' ? kind.detail : kind.worn,
  };
}
