/*
 * Describes what to picture for the accessories, purely as data: forms built from rows of numbers,
 * and SVG paths in millimetres that cut and mark them. Paths give the right half only, as the
 * stencil draws them again mirrored. The cap and socks lay their cloth over forms of the
 * mannequin, some millimetres out, while the other things stand alone. Each entry holds a crop and
 * pieces; colours, cloth and backdrop must be added before it can be shot. The cap's crop, from
 * -90 and 330 wide, is 495 high and so ends at 405: a piece below that is not seen.
 */
import { around, pair, solid } from './forms.ts';
import { mannequin } from './mannequin.ts';
import type { Piece } from './scene.ts';
import { crop, type Shot } from './studio.ts';

/** An outline that cuts nothing away. */
export const everywhere = 'M0-400H900V2000H0Z';

/**
 * The first number of each row grows downwards, from 1612 to 1734, on the same scale as the paths,
 * so the seams of the sneakers have to stay within it. The second number is the middle of one
 * shoe: the lowest seam runs from 20 to 128, whose middle is 74, as in the last rows. Moving the
 * shoes sideways means moving the seams too.
 */
const shoes = pair(
  [1612, 69, 34, 36, -8],
  [1636, 69, 38, 46, -2],
  [1662, 71, 43, 66, 8],
  [1688, 73, 48, 84, 16],
  [1710, 74, 50, 90, 20],
  [1728, 74, 50, 88, 20],
  [1734, 74, 46, 80, 20],
);

/**
 * Has no crop of its own, so that it can join the pieces of another picture. The four short
 * strokes at the end of the seams widen downwards from 32 to 49 millimetres; drawn for one shoe,
 * they appear on both through the mirroring. Being white rather than main, the shoes take neither
 * the sheen nor the pattern of the cloth.
 */
export const sneakers: readonly Piece[] = [
  {
    dye: 'white',
    form: shoes,
    outline: everywhere,
    seams:
      'M20 1711C50 1719 98 1719 128 1711M32 1702C44 1674 104 1674 116 1702M54 1630H86M51 1642H88M49 1654H92M47 1666H96',
  },
];

/** What is worn nowhere, or only on the part of the mannequin that it is shown on. */
export const things = {
  cap: {
    crop: crop(-90, 330),
    pieces: [
      {
        dye: 'mannequin',
        form: mannequin.front,
        outline: 'M0 150H900V700H0Z',
      },
      { dye: 'mannequin', form: mannequin.head, outline: everywhere },
      {
        dye: 'main',
        form: around(mannequin.head, 7),
        outline: 'M0-40H120V80C80 92 40 96 0 97Z',
        seams: 'M0-10V97M12-8C42 12 60 46 64 92M-5 62L0 50L5 62',
      },
      {
        dye: 'main',
        form: solid(
          [80, 0, 40, 150, 0],
          [92, 0, 82, 168, 0],
          [106, 0, 88, 178, 0],
          [120, 0, 70, 184, 0],
          [130, 0, 30, 184, 0],
        ),
        outline: 'M0 88C36 88 66 84 80 76C92 96 84 114 56 124C36 130 16 131 0 131Z',
        seams: 'M0 124C34 124 66 116 82 98',
      },
    ],
  },
  socks: {
    crop: crop(1400, 270),
    pieces: [
      { dye: 'mannequin', form: mannequin.front, outline: everywhere },
      {
        dye: 'main',
        form: around(mannequin.front, 3),
        outline: 'M0 1568H200V1800H0Z',
        seams: 'M0 1590H200M30 1694C44 1676 100 1676 112 1694',
        folds: ['44,1622 70,1632 98,1618 4', '42,1644 70,1654 100,1640 4'],
      },
    ],
  },
  bottle: {
    crop: crop(-70, 270),
    pieces: [
      {
        dye: 'trim',
        form: solid([0, 0, 16, 16], [3, 0, 22, 22], [8, 0, 24, 24], [46, 0, 25, 25]),
        outline: everywhere,
      },
      { dye: 'metal', form: solid([46, 0, 26, 26], [54, 0, 26, 26]), outline: everywhere },
      {
        dye: 'main',
        form: solid(
          [54, 0, 25, 25],
          [66, 0, 31, 31],
          [82, 0, 36, 36],
          [100, 0, 37.5, 37],
          [200, 0, 37.5, 37],
          [252, 0, 37.5, 37],
          [260, 0, 36, 36],
          [265, 0, 33, 33],
        ),
        outline: everywhere,
        seams: 'M0 250H40M-8 176L0 156L8 176',
      },
    ],
  },
  mat: {
    crop: crop(-130, 610),
    pieces: [
      {
        dye: 'main',
        form: solid([0, 0, 58, 58], [5, 0, 63, 62], [320, 0, 63, 62], [655, 0, 63, 62], [660, 0, 58, 58]),
        outline: everywhere,
        seams: 'M34 0V660M36 0V660',
      },
      {
        dye: 'trim',
        form: solid([120, 0, 67, 66], [300, 0, 67, 66], [540, 0, 67, 66]),
        outline: 'M0 130H90V160H0ZM0 500H90V530H0ZM-14 160H14V500H-14Z',
        seams: 'M0 134H90M0 156H90M0 504H90M0 526H90',
      },
    ],
  },
  bag: {
    crop: crop(-230, 520),
    pieces: [
      {
        dye: 'trim',
        form: solid([-150, 0, 110, 18, 0], [-60, 0, 110, 18, 30], [60, 0, 110, 18, 70]),
        outline: 'M0-136C52-136 72-70 78 60H62C56-62 40-120 0-120Z',
        seams: 'M0-128C46-128 64-66 70 60',
      },
      {
        dye: 'main',
        form: {
          ...solid(
            [0, 0, 128, 54],
            [8, 0, 142, 66],
            [120, 0, 150, 80],
            [320, 0, 154, 90],
            [372, 0, 148, 82],
            [386, 0, 128, 60],
          ),
          swells: [[0, 270, 120, 90, 14]],
        },
        outline: everywhere,
        seams: 'M0 26H160M0 190H108V352H0M0 360H170M-9 226L0 204L9 226',
        folds: ['20,40 60,90 130,70 12', '124,120 132,220 126,330 10', '10,60 30,120 10,180 12'],
      },
      {
        dye: 'metal',
        form: solid([186, 0, 150, 108], [198, 0, 150, 108]),
        outline: 'M0 190H106V193H0Z',
      },
    ],
  },
  giftCard: {
    crop: crop(-200, 390),
    pieces: [
      {
        dye: 'main',
        form: solid([0, 0, 150, 6], [4, 0, 156, 8], [94, 0, 156, 9], [184, 0, 156, 8], [188, 0, 150, 6]),
        outline: 'M0 0H140C150 0 156 6 156 14V174C156 182 150 188 140 188H0Z',
        seams: 'M-20 120L0 66L20 120M-60 148H60',
      },
    ],
  },
} satisfies Record<string, Pick<Shot, 'crop' | 'pieces'>>;
