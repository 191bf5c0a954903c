/*
 * Describes clothes as layered shapes to be put on the mannequin. Builders for snug tops, tees,
 * leggings and trousers turn a few heights into front and back parts, each with a form for its
 * bulk, an outline that cuts it out, and seams and folds given as text. Measures share one scene
 * in which x is 0 at the middle and y grows downwards, so a hem or a length is a height in that
 * scene. Forms start from the mannequin with some room around it, or from slices listed here. A
 * later part lies over the earlier ones, so zips and cords follow the cloth.
 */
import type { CutId } from '../cuts.ts';
import { mannequin, type Side } from './mannequin.ts';
import { around, type Form, mirrored, type Volume } from './relief.ts';
import type { Piece } from './scene.ts';

/** A piece whose dye is that of the garment, unless it says otherwise. */
type Part = Omit<Piece, 'dye'> & Partial<Pick<Piece, 'dye'>>;
/**
 * The order within a side matters: scene.ts stacks by position in the list and not by how near a
 * form is, so a cord listed before its trousers would be hidden by them.
 */
export type Garment = Record<Side, readonly Part[]>;

/**
 * Gives two volumes, the slices and their mirror image, ready to be spread into the volumes of a
 * form.
 */
const both = (...slices: Volume): Volume[] => [slices, mirrored(slices)];

/**
 * Within one form the volumes melt into each other where their heights are close, so sleeves grow
 * out of a body. As separate parts one would simply cover the other. Swells are added after all
 * volumes, so those of one form also raise the surface of another where they overlap.
 */
const together = (...forms: readonly Form[]): Form => ({
  volumes: forms.flatMap(({ volumes }) => volumes),
  swells: forms.flatMap(({ swells = [] }) => swells),
});

/** A measure that changes with the height, given as "y: measure" from top to bottom. */
const along =
  (...points: ReadonlyArray<readonly [y: number, value: number]>) =>
  (y: number): number => {
    // The comparison is strict, so a height that equals a point's belongs to the stretch below it
    // and gets exactly that point's value. Points must come in rising y for this search to work.
    const next = points.findIndex(([at]) => at > y);
    // An index of -1, from no match or from the point before the first, reads as undefined, which
    // the next two lines rely on.
    const [to, from] = [points[next], points[next - 1]];
    // Below the last point its value holds on; without any points the measure is 0.
    if (!to) return points.at(-1)?.[1] ?? 0;
    // Above the first point the first value holds.
    if (!from) return to[1];
    // A straight line between two points: with [300, 4] and [380, 14], y 340 gives 4 + 10 * 40 /
    // 80 = 9. The divisor can't be 0, as one point lies at or above y and the other strictly below
    // it.
    return from[1] + ((to[1] - from[1]) * (y - from[0])) / (to[0] - from[0]);
  };

// Tops

const relaxedBody: Volume = [
  [256, 0, 60, 54, -16],
  [282, 0, 84, 60, -8],
  [298, 0, 118, 68, -4],
  [314, 0, 152, 78, 0],
  [338, 0, 168, 94, 4],
  [380, 0, 166, 110, 8],
  [440, 0, 155, 122, 8],
  [520, 0, 149, 122, 8],
  [600, 0, 148, 114, 8],
  [700, 0, 158, 113, 10],
  [790, 0, 176, 124, 12],
  [900, 0, 186, 134, 12],
];
/**
 * Each slice is y, x of its middle, reach to either side, depth and z. At y 494 the sleeve spans
 * 201 - 47 = 154 to 201 + 47 = 248. Slices must go down in order, since sliceAt looks for the pair
 * around a height; above the first and from the last on there is no volume.
 */
const shortSleeves = both(
  [300, 122, 8, 10, -8],
  [308, 132, 18, 24, -8],
  [318, 142, 28, 36, -8],
  [332, 154, 38, 46, -6],
  [352, 167, 44, 52, -5],
  [385, 180, 47, 54, -5],
  [430, 191, 47, 53, -6],
  [494, 201, 47, 51, -8],
);
/** With a ribbed hem that draws it in. */
const thickBody = around(
  { volumes: [relaxedBody] },
  along([300, 4], [380, 14], [780, 20], [800, 2], [900, 0]),
);
/**
 * The room stays at 16 from y 700 down, so unlike the body these sleeves aren't drawn in at their
 * end.
 */
const thickSleeves = around(mannequin.arms, along([300, 6], [360, 14], [700, 16]));

/**
 * Each fold is three points and a further number. All but the first fold's start move with the
 * hem: for 800 that fold runs through 150,452 and 108,615 to 94,630, its middle being halfway
 * between 430 and the hem.
 */
const bodyFolds = (hem: number) => [
  `150,452 108,${(hem + 430) / 2} 94,${hem - 170} 12`,
  `128,${hem - 270} 104,${hem - 130} 116,${hem} 13`,
  `62,${hem - 230} 46,${hem - 110} 56,${hem} 13`,
  `18,${hem - 200} 10,${hem - 100} 20,${hem} 11`,
];
/**
 * These heights are fixed, from 556 to 690, and serve front and back alike, so they suit only
 * sleeves that reach beyond the elbow.
 */
const elbowFolds = ['182,560 208,574 240,556 8', '176,606 206,622 242,602 8', '170,680 196,690 226,664 8'];

/** Outlines of front and back down to the side seam; the hem closes them. */
function snugTop(front: string, back: string, hem: number, band = 26): Garment {
  // The outline handed in must stop at the side seam with its last subpath still open, because V,
  // H0 and Z carry on from there. Earlier subpaths, such as crossing straps, have to be closed
  // already. A hem of 568 with the usual band puts the seam at 542.
  const part = (side: Side, outline: string): Part => ({
    form: around(mannequin[side], () => 5),
    outline: `${outline}V${hem}H0Z`,
    seams: `M0 ${hem - band}H190`,
  });
  // The sides don't depend on each other, so a caller may keep just one and build on it, as zipBra
  // does.
  return { front: [part('front', front)], back: [part('back', back)] };
}

/**
 * Runs from the middle of the neckline over the strap, 74 to 108 wide at y 230, and ends under the
 * arm at 190,446, where snugTop goes on.
 */
const scoopFront = 'M0 404C40 402 62 380 70 340L74 230H108C104 330 104 392 190 446';
/**
 * Ends lower under the arm than the front does, at 493 against 446.
 */
const racerBack = 'M0 374C22 362 58 330 76 230H110C100 330 60 390 46 424C62 470 110 488 190 493';

/**
 * The hem should lie below 700, where the side of the outline ends; above that the line would turn
 * back up. The cropped tee's 706 leaves 6.
 */
function tee(hem: number): Garment {
  // A neck has to end at y 230, as H300 continues from there along the shoulder. The outline then
  // goes round the sleeve and under the arm to the hem, which sags to the middle: for 838 it ends
  // at 843.
  const part = (neck: string, collar: string): Part => ({
    form: { volumes: [relaxedBody, ...shortSleeves] },
    outline: `${neck}H300V474L152 490L200 700V${hem}C120 ${hem + 8} 60 ${hem + 8} 0 ${hem + 5}Z`,
    seams: `${collar}M132 298C132 350 140 404 154 446M0 ${hem - 7}C60 ${hem - 5} 120 ${hem - 5} 200 ${hem - 11}M150 478L300 462`,
    folds: [...bodyFolds(hem), '160,396 184,428 190,480 9', '202,376 220,420 218,474 8'],
  });
  // The back neckline is 30 higher in the middle than the front one, 288 against 318.
  return {
    front: [part('M0 318C40 318 62 298 72 230', 'M0 331C48 331 72 306 84 262')],
    back: [part('M0 288C40 288 62 278 72 230', 'M0 300C48 300 72 290 84 262')],
  };
}

/**
 * Only 2.5 wide from the middle line. The form fits the loose body; over a closer garment the
 * caller has to replace it, as zipBra and zipJacket do after spreading this part.
 */
const zip = (from: number, to: number): Part => ({
  dye: 'metal',
  form: { volumes: [relaxedBody] },
  outline: `M0 ${from}H2.5V${to}H0Z`,
});

/**
 * The control points sit 40 from each end, so a cord should be longer than 80 or they pass each
 * other. Those used here are 118 and 126 long.
 */
const cords = (top: number, end: number): Part => ({
  dye: 'white',
  form: around(mannequin.front, () => 30),
  outline: `M14 ${top}H19C22 ${top + 40} 24 ${end - 40} 22 ${end}H16C18 ${end - 40} 16 ${top + 40} 14 ${top}Z`,
});

// Bottoms

function legging(
  length: number,
  details: Partial<Record<Side, string>> = {},
  room: (y: number) => number = () => 2,
): Garment {
  // Front and back share this outline. It is wider than a leg, so the sides follow the form and
  // only waist and hem are cut here.
  const outline = `M0 607C60 602 100 603 140 609L260 800V${length}H0Z`;
  // Knees stay at their height whatever the length.
  const knees = ['104,1236 84,1250 52,1244 3', '44,1304 70,1312 100,1300 3'];
  // Ankle folds move with the hem: a length of 1642 starts them at 1596 and 1618.
  const ankles = [
    `44,${length - 46} 70,${length - 39} 96,${length - 49} 3`,
    `46,${length - 24} 70,${length - 17} 94,${length - 27} 3`,
  ];
  // Details are appended to the seam path, so they must begin with an M, or they would go on from
  // the last seam. The flared pair's room at its hem of 1690 is 6 + 40 * 390 / 400 = 45.
  return {
    front: [
      {
        form: around(mannequin.front, room),
        outline,
        seams: `M0 702C50 697 90 699 170 706${details.front ?? ''}`,
        folds: ['18,936 60,922 128,876 5', '14,958 60,950 120,925 4', ...knees, ...ankles],
      },
    ],
    back: [
      {
        form: around(mannequin.back, room),
        outline,
        seams: `M0 690C50 700 90 706 170 706M0 690V930${details.back ?? ''}`,
        folds: ['20,978 80,996 150,966 6', ...knees, ...ankles],
      },
    ],
  };
}

interface Trousers {
  waist: number;
  /**
   * The height of the hem, not the distance from the waist: joggers from 660 to 1640 are 980 long.
   */
  length: number;
  /**
   * Used twice, for the cloth around the legs and for moving them apart.
   */
  room: (y: number) => number;
  /**
   * Must begin with an M, since it is appended to the middle seam.
   */
  seams?: string;
  folds: readonly string[];
}

/** Loose legs need room between them as well. */
const legsApart = (form: Form, room: (y: number) => number): Form => ({
  ...form,
  volumes: form.volumes.map((volume) =>
    volume.map(([y, x, reach, depth, z]) => [y, x + Math.sign(x) * room(y) * 0.6, reach, depth, z ?? 0]),
  ),
});

/**
 * The waist must lie above 938, where the legs part, and the hem below it. From there the outline
 * slants to x 6 at the hem, which leaves a narrow gap between the legs.
 */
function trousers({ waist, length, room, seams = '', folds }: Trousers): Garment {
  // For a waist of 660 the first gather goes from 12,696 by 14,720 to 18,756, starting 2 above the
  // waistband's seam at 698.
  const gathers = [12, 34, 58, 84, 112].map(
    (x) => `${x},${waist + 36} ${x + 2},${waist + 60} ${x + 6},${waist + 96} 5`,
  );
  // Each slice of a leg moves outwards by 0.6 of the room at its height, so a room of 58 shifts it
  // by 34.8. A slice centred on x 0 stays, as its sign is 0.
  const part = (side: Side): Part => ({
    form: legsApart(around(mannequin[side], room), room),
    outline: `M0 ${waist}H300V${length}H6L0 938Z`,
    seams: `M0 ${waist + 38}H200M0 ${waist + 38}V938${seams}`,
    folds: [...gathers, ...folds],
  });
  // The cords come last to lie over the cloth, and start 14 above the waistband's seam.
  return { front: [part('front'), cords(waist + 24, waist + 150)], back: [part('back')] };
}

/**
 * A cut may be absent, so a lookup can give undefined. In the hoodie the order is body, zip, hood
 * and cords: the hood's front reaches down to 384 and so covers the top of a zip that starts at
 * 320.
 */
export const garments: Partial<Record<CutId, Garment>> = {
  racerbackBra: snugTop(scoopFront, racerBack, 568),
  strappyBra: snugTop(
    'M0 426C30 424 60 406 80 372L85 230H96L93 372C104 410 130 436 190 452',
    'M86 230H98L-36 520H-50ZM0 506L190 496',
    568,
  ),
  longlineBra: snugTop('M0 392C44 390 64 366 70 330L74 230H104C100 340 104 396 190 442', racerBack, 622),
  highNeckBra: snugTop(
    'M0 326C32 326 54 316 62 230H98C92 340 100 402 190 448',
    'M0 322C32 322 52 312 62 230H98C92 340 110 424 190 474V560H0V482C36 472 42 372 0 352ZM0 500H190',
    568,
  ),
  zipBra: {
    front: [
      ...snugTop('M0 390C36 388 58 366 64 330L66 230H116C110 340 110 396 190 442', '', 572).front,
      { ...zip(392, 572), form: around(mannequin.front, () => 6) },
    ],
    back: snugTop('', racerBack, 572).back,
  },
  racerTank: {
    front: [
      {
        form: { volumes: [relaxedBody] },
        outline: 'M0 366C44 364 64 336 70 230H106C102 350 112 424 200 462V838C120 852 60 852 0 848Z',
        seams: 'M0 838C60 842 120 842 200 828M0 378C54 376 76 340 80 260',
        folds: bodyFolds(840),
      },
    ],
    back: [
      {
        form: { volumes: [relaxedBody] },
        outline:
          'M0 338C24 332 56 306 70 230H106C100 330 66 380 58 420C76 462 130 480 200 486V860C120 872 60 872 0 868Z',
        seams: 'M0 858C60 862 120 862 200 848',
        folds: bodyFolds(860),
      },
    ],
  },
  fittedTank: snugTop(
    'M0 378C44 376 62 350 68 320L72 230H106C102 340 106 396 190 442',
    'M0 350C40 348 60 330 66 230H106C100 340 112 410 190 452',
    792,
    12,
  ),
  croppedTank: snugTop('M0 356C44 354 64 330 70 230H110C106 340 108 396 190 442', racerBack, 656, 12),
  tee: tee(838),
  croppedTee: tee(706),
  longSleeve: {
    front: [
      {
        form: around(together(mannequin.front, mannequin.arms), () => 5),
        outline: 'M0 318C40 318 62 300 72 230H320V830H180V802H0Z',
        seams: 'M0 790H180M0 331C48 331 72 306 84 262M132 298C130 350 140 404 152 446',
        folds: ['150,560 96,586 40,578 5', '150,650 100,668 44,662 5', ...elbowFolds],
      },
    ],
    back: [
      {
        form: around(together(mannequin.back, mannequin.arms), () => 5),
        outline: 'M0 288C40 288 62 278 72 230H320V830H180V802H0Z',
        seams: 'M0 790H180M132 298C130 350 140 404 152 446',
        folds: ['150,600 90,624 20,616 6', '150,650 90,668 20,662 6', ...elbowFolds],
      },
    ],
  },
  sweatshirt: {
    front: [
      {
        form: together(thickBody, thickSleeves),
        outline: 'M0 312C40 312 62 296 72 230H320V846H0Z',
        seams: 'M0 798H220M0 330C52 330 78 302 92 256M146 302C150 360 156 410 168 452',
        folds: [...bodyFolds(800), ...elbowFolds],
      },
    ],
    back: [
      {
        form: together(thickBody, thickSleeves),
        outline: 'M0 284C40 284 62 276 72 230H320V846H0Z',
        seams: 'M0 798H220M146 302C150 360 156 410 168 452',
        folds: [...bodyFolds(800), ...elbowFolds],
      },
    ],
  },
  zipJacket: {
    front: [
      {
        form: together(
          around(together(mannequin.front, mannequin.arms), () => 8),
          {
            volumes: [
              [
                [222, 0, 60, 66, -16],
                [250, 0, 64, 66, -14],
                [290, 0, 90, 62, -8],
              ],
            ],
          },
        ),
        outline: 'M0 262C14 250 36 240 60 222H320V830H180V806H0Z',
        seams:
          'M0 792H180M40 300C70 296 84 286 96 262M132 298C130 350 140 404 152 446M96 440C110 560 100 680 112 800M60 700L104 640',
        folds: ['150,560 110,586 60,578 5', '150,650 110,668 60,662 5', ...elbowFolds],
      },
      { ...zip(258, 806), form: around(mannequin.front, () => 22) },
    ],
    back: [
      {
        form: together(
          around(together(mannequin.back, mannequin.arms), () => 8),
          {
            volumes: [
              [
                [222, 0, 60, 66, -16],
                [250, 0, 64, 66, -14],
                [290, 0, 90, 62, -8],
              ],
            ],
          },
        ),
        outline: 'M0 222H320V830H180V806H0Z',
        seams:
          'M0 792H180M0 286C40 286 70 280 90 268M132 298C130 350 140 404 152 446M0 400C60 400 110 420 150 460',
        folds: ['150,600 90,624 20,616 6', '150,650 90,668 20,662 6', ...elbowFolds],
      },
    ],
  },
  hoodie: {
    front: [
      {
        form: together(thickBody, thickSleeves),
        outline: 'M0 320C40 312 62 296 72 230H320V846H0Z',
        seams: 'M0 798H220M146 302C150 360 156 410 168 452M52 798V640L120 700V798',
        folds: [...bodyFolds(800), ...elbowFolds],
      },
      zip(320, 846),
      {
        form: {
          volumes: [
            [
              [212, 0, 76, 40, -30],
              [236, 0, 98, 66, -12],
              [268, 0, 108, 86, 0],
              [310, 0, 96, 104, 10],
              [350, 0, 60, 116, 14],
              [378, 0, 20, 118, 16],
            ],
          ],
        },
        outline: 'M0 384C-6 370 -4 356 6 346C40 320 54 280 56 200H140V330C110 350 60 380 0 384Z',
        seams: 'M14 352C52 326 66 282 66 206',
        folds: ['110,250 96,310 40,360 14'],
      },
      cords(352, 470),
    ],
    back: [
      {
        form: together(thickBody, thickSleeves),
        outline: 'M0 284H320V846H0Z',
        seams: 'M0 798H220M146 302C150 360 156 410 168 452',
        folds: [...bodyFolds(800), ...elbowFolds],
      },
      {
        form: {
          volumes: [
            [
              [206, 0, 70, 70, 0],
              [236, 0, 100, 100, 0],
              [280, 0, 112, 126, 4],
              [350, 0, 104, 140, 8],
              [410, 0, 76, 138, 8],
              [452, 0, 24, 126, 6],
            ],
          ],
        },
        outline: 'M0 206H140V460H0Z',
        seams: 'M0 206V452',
        folds: ['90,240 100,330 30,430 16', '50,230 60,320 14,410 14'],
      },
    ],
  },
  leggings: legging(1642),
  ankleLeggings: legging(1560),
  pocketLeggings: legging(1560, { front: 'M150 760C128 860 126 980 118 1080M127 880L182 868' }),
  croppedLeggings: legging(1392),
  flaredLeggings: legging(1690, {}, along([1200, 2], [1300, 6], [1700, 46])),
  joggers: trousers({
    waist: 660,
    length: 1640,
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
    length: 1692,
    room: along([618, 3], [760, 8], [900, 14], [1060, 32], [1280, 58], [1400, 58], [1560, 74], [1700, 80]),
    seams: 'M104 656L152 780M0 1680H240',
    folds: ['70,880 66,1200 84,1690 18', '112,860 130,1250 138,1690 18', '30,960 30,1300 36,1690 16'],
  }),
  bikeShorts: legging(1085, { front: 'M0 1072H200', back: 'M0 1072H200' }),
  runShorts: trousers({
    waist: 690,
    length: 990,
    room: along([690, 3], [800, 8], [1000, 34]),
    seams: 'M0 980H240M120 990C130 930 150 880 186 850',
    folds: ['50,800 56,900 40,990 14', '100,790 110,900 112,990 14', '146,800 160,900 164,990 13'],
  }),
  loungeShorts: trousers({
    waist: 650,
    length: 1050,
    room: along([650, 3], [780, 7], [1060, 22]),
    seams: 'M104 688L158 790M0 1034H240',
    folds: ['20,950 70,930 150,880 10', '56,900 50,980 60,1050 12', '112,880 120,980 112,1050 12'],
  }),
};
