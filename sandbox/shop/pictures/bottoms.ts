import { type Along, along, around } from './forms.ts';
import { cords, type Garment, sew, trimmed } from './garment.ts';
import { mannequin, type Side } from './mannequin.ts';

const kneeFolds = ['104,1236 84,1250 52,1244 3', '44,1304 70,1312 100,1300 3'];
const ankleFolds = (hem: number) => [
  `44,${hem - 46} 70,${hem - 39} 96,${hem - 49} 3`,
  `46,${hem - 24} 70,${hem - 17} 94,${hem - 27} 3`,
];

/** High in the waist and close to the leg. */
function leggings(hem: number, seams: Partial<Record<Side, string>> = {}, room: number | Along = 2): Garment {
  const outline = `M0 607C60 602 100 603 140 609L260 800V${hem}H0Z`;
  return sew(
    (side) => around(mannequin[side], room),
    {
      outline,
      seams: `M0 702C50 697 90 699 170 706${seams.front ?? ''}`,
      folds: ['18,936 60,922 128,876 5', '14,958 60,950 120,925 4', ...kneeFolds, ...ankleFolds(hem)],
    },
    {
      outline,
      seams: `M0 690C50 700 90 706 170 706M0 690V930${seams.back ?? ''}`,
      folds: ['20,978 80,996 150,966 6', ...kneeFolds, ...ankleFolds(hem)],
    },
  );
}

interface Trousers {
  waist: number;
  hem: number;
  room: Along;
  seams: string;
  folds: readonly string[];
}

/** Loose in the leg, with an elastic waist and cords. */
function trousers({ waist, hem, room, seams, folds }: Trousers): Garment {
  const pattern = {
    outline: `M0 ${waist}H300V${hem}H6L0 938Z`,
    seams: `M0 ${waist + 38}H200M0 ${waist + 38}V938${seams}`,
    folds: [
      ...[12, 34, 58, 84, 112].map(
        (x) => `${x},${waist + 36} ${x + 2},${waist + 60} ${x + 6},${waist + 96} 5`,
      ),
      ...folds,
    ],
  };
  return trimmed(
    sew((side) => around(mannequin[side], room, (y) => 0.6 * room(y)), pattern, pattern),
    [cords(waist + 24, waist + 150)],
  );
}

export const bottoms = {
  leggings: leggings(1642),
  ankleLeggings: leggings(1560),
  pocketLeggings: leggings(1560, { front: 'M150 760C128 860 126 980 118 1080M127 880L182 868' }),
  croppedLeggings: leggings(1392),
  flaredLeggings: leggings(1690, {}, along([1200, 2], [1300, 6], [1700, 46])),
  bikeShorts: leggings(1085, { front: 'M0 1072H200', back: 'M0 1072H200' }),
  joggers: trousers({
    waist: 660,
    hem: 1640,
    room: along([660, 3], [760, 12], [900, 18], [1280, 26], [1540, 30], [1590, 6], [1700, 4]),
    seams: 'M104 698L158 800M0 1590H200',
    folds: [
      '20,950 70,930 150,880 10',
      '60,1000 50,1150 70,1250 14',
      '110,1000 120,1150 104,1260 14',
      '30,1270 74,1296 124,1270 10',
      '40,1400 70,1480 56,1580 13',
      '100,1380 92,1480 104,1580 13',
      '40,1540 76,1560 116,1536 9',
    ],
  }),
  widePants: trousers({
    waist: 618,
    hem: 1692,
    room: along([618, 3], [760, 8], [900, 14], [1060, 32], [1280, 58], [1400, 58], [1560, 74], [1700, 80]),
    seams: 'M104 656L152 780M0 1680H240',
    folds: ['70,880 66,1200 84,1690 18', '112,860 130,1250 138,1690 18', '30,960 30,1300 36,1690 16'],
  }),
  runShorts: trousers({
    waist: 690,
    hem: 990,
    room: along([690, 3], [800, 8], [1000, 34]),
    seams: 'M0 980H240M120 990C130 930 150 880 186 850',
    folds: ['50,800 56,900 40,990 14', '100,790 110,900 112,990 14', '146,800 160,900 164,990 13'],
  }),
  loungeShorts: trousers({
    waist: 650,
    hem: 1050,
    room: along([650, 3], [780, 7], [1060, 22]),
    seams: 'M104 688L158 790M0 1034H240',
    folds: ['20,950 70,930 150,880 10', '56,900 50,980 60,1050 12', '112,880 120,980 112,1050 12'],
  }),
} satisfies Record<string, Garment>;
