import type { CategoryId } from '../categories.ts';
import { colours } from '../colours.ts';
import { type CutId, cuts } from '../cuts.ts';
import type { View } from '../product-pictures.ts';
import { type ColourGroup, chance } from '../products.ts';
import type { RangeId } from '../ranges.ts';
import type { Style } from '../styles.ts';
import { garments } from './garments.ts';
import { mannequin, type Side } from './mannequin.ts';
import type { Window } from './relief.ts';
import type { Dye, Piece } from './scene.ts';
import { type Cloth, grain, type Shot, window } from './studio.ts';
import { everywhere, sneakers, things } from './things.ts';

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

const backdrops = [
  ['F0ECE8', 'DED8D2'],
  ['EFEDEA', 'DADBDB'],
  ['F3EBE4', 'E4D6C9'],
  ['EEEDEC', 'D9D6D6'],
] as const;

const skins = ['DCCDC0', 'C7AD99', 'A58672'];

/** How clothes of one kind are photographed. */
interface Kind {
  worn: Window;
  detail: Window;
  alone: Window;
  /** What the mannequin wears with it; in the same colour, if the two are sold as a set. */
  companion: CutId;
  isSet?: true;
}

const top: Kind = {
  worn: window(206, 620),
  detail: window(300, 280, -60),
  alone: window(130, 560),
  companion: 'leggings',
};
const trousers: Kind = {
  worn: window(588, 774),
  detail: window(596, 270, -60),
  alone: window(590, 720),
  companion: 'croppedTank',
};
const kinds: Partial<Record<CategoryId, Kind>> = {
  'clothing-sports_bras': {
    worn: window(214, 540),
    detail: window(330, 250, -70),
    alone: window(165, 360),
    companion: 'ankleLeggings',
    isSet: true,
  },
  'clothing-tights_and_leggings': { ...trousers, companion: 'racerbackBra', isSet: true },
  'clothing-pants': trousers,
  'clothing-shorts': {
    ...trousers,
    worn: window(590, 560),
    detail: window(640, 270, -40),
    alone: window(520, 440),
  },
};

const oneOf = <Value>(
  list: readonly [Value, ...Value[]] | readonly Value[],
  about: string,
  usual: Value,
): Value => list[Math.floor(chance(about) * list.length)] ?? usual;

const brightnessOf = (hex: string) =>
  [0, 2, 4].reduce((sum, at) => sum + Number.parseInt(hex.slice(at, at + 2), 16), 0) / 765;

export const wear = (cut: CutId, side: Side, dye: Dye): Piece[] =>
  (garments[cut]?.[side] ?? []).map((part) => ({ ...part, dye: part.dye ?? dye }));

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
    backdrop: oneOf(backdrops, `${id} backdrop`, backdrops[0]),
    colours: {
      main: hex,
      mannequin: oneOf(skins, `${id} skin`, 'DCCDC0'),
      trim: isDark ? '3A3A3E' : '4A4642',
      companion: isDark ? 'DDD6CC' : '26262A',
    },
  };
  const thing = things[cut];
  if (thing) return { ...look, ...thing };

  const side = view === 'back' ? 'back' : 'front';
  const kind = kinds[cuts[cut].category] ?? top;
  const garment = wear(cut, side, 'main');
  if (view === 'garment') {
    // Through the neckline one sees the inside of the back.
    const pieces = [...wear(cut, 'back', 'main'), ...garment];
    return { ...look, pieces, window: kind.alone, backdrop: ['FFFFFF', 'FFFFFF'] };
  }
  const companion = wear(kind.companion, side, kind.isSet ? 'main' : 'companion');
  return {
    ...look,
    pieces: [...figureFor(style, side), ...companion, ...garment],
    window: view === 'outfit' ? window(206, 1030) : view === 'detail' ? kind.detail : kind.worn,
  };
}
