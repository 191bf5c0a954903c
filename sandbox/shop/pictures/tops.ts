/*
 * Cuts every top out of a few shared forms: one close to the body, the same with sleeves, a loose
 * body, and a thick one drawn in at the hem. A garment pairs such a form with outlines, seams and
 * folds for front and back, and some then get parts added, such as a zip or a hood. The shared
 * strings are pieces of SVG paths that are joined end to end, so where one stops matters to what
 * follows. All are in millimetres, y grows downwards, and only the right half is drawn.
 */
import { along, around, type Form, pair, solid, together } from './forms.ts';
import { cords, type Garment, type Part, sew, trimmed } from './garment.ts';
import { mannequin, type Side } from './mannequin.ts';

// What follows the body

const snug = (side: Side) => around(mannequin[side], 5);
/**
 * Body and arms are joined before the cloth is laid 5 millimetres around them, so that one layer
 * covers both.
 */
const snugWithSleeves = (side: Side) => around(together(mannequin[side], mannequin.arms), 5);

// What hangs from the shoulders

const relaxedBody = solid(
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
);
/**
 * From row to row the sleeve moves outwards, from 122 to 201, as it goes down. It reaches a little
 * lower than the sloping cut in the outline of the tee, so the cut makes the sleeve's edge and not
 * the end of this form.
 */
const shortSleeves = pair(
  [300, 122, 8, 10, -8],
  [308, 132, 18, 24, -8],
  [318, 142, 28, 36, -8],
  [332, 154, 38, 46, -6],
  [352, 167, 44, 52, -5],
  [385, 180, 47, 54, -5],
  [430, 191, 47, 53, -6],
  [494, 201, 47, 51, -8],
);
/** A ribbed hem draws it in. */
const thick = together(
  around(relaxedBody, along([300, 4], [380, 14], [780, 20], [800, 2], [900, 0])),
  around(mannequin.arms, along([300, 6], [360, 14], [700, 16])),
);

/**
 * The folds move with the hem: three start a fixed way above it and end on it, the first starts
 * under the arm and stops 170 short. With a hem of 800 the first one is "150,452 108,615 94,630
 * 12".
 */
const bodyFolds = (hem: number) => [
  `150,452 108,${(hem + 430) / 2} 94,${hem - 170} 12`,
  `128,${hem - 270} 104,${hem - 130} 116,${hem} 13`,
  `62,${hem - 230} 46,${hem - 110} 56,${hem} 13`,
  `18,${hem - 200} 10,${hem - 100} 20,${hem} 11`,
];
/**
 * The middle point only pulls the fold towards itself, so the ridge passes halfway between it and
 * the line joining the ends. The last number is the full width there: 5 millimetres here, before
 * blurring.
 */
const waistFolds = ['150,560 96,586 40,578 5', '150,650 100,668 44,662 5'];
/**
 * These lie between 170 and 242 from the middle, where the sleeve hangs, so only tops with long
 * sleeves use them.
 */
const elbowFolds = ['182,560 208,574 240,556 8', '176,606 206,622 242,602 8', '170,680 196,690 226,664 8'];

/**
 * Starts with its own M, so it can follow any other seam without being joined to it.
 */
const armhole = 'M132 298C130 350 140 404 152 446';
/**
 * Sits 14 to 16 millimetres further out than the other armhole, for the tops cut from the thick
 * form.
 */
const wideArmhole = 'M146 302C150 360 156 410 168 452';
/**
 * Left open at 72,230, the shoulder end of the neckline: whoever uses it must go on from there and
 * close the path. The front dips 30 millimetres lower than the back.
 */
const crewNeck = { front: 'M0 318C40 318 62 298 72 230', back: 'M0 288C40 288 62 278 72 230' };
/**
 * Seams, not outlines: they follow the neckline 12 or 13 millimetres below it in the middle, which
 * leaves the band of the collar between the two.
 */
const crewCollar = { front: 'M0 331C48 331 72 306 84 262', back: 'M0 300C48 300 72 290 84 262' };

/** Outlines of front and back down to the side seam; the hem and its band close them. */
function fitted(front: string, back: string, hem: number, band: number): Garment {
  // V keeps the x of the last point, so an outline must end at the side, as racerBack does at 190.
  // Z closes only the last subpath, which lets an outline hold finished shapes before it, such as
  // the crossing strap of strappyBra. A hem of 568 with a band of 26 puts the seam at 542.
  const part = (outline: string) => ({ outline: `${outline}V${hem}H0Z`, seams: `M0 ${hem - band}H190` });
  // The function itself is handed over, not a form, because the cloth follows a different side of
  // the mannequin in front and behind.
  return sew(snug, part(front), part(back));
}

/**
 * The hem given is its height at the side; in the middle the cloth hangs 5 millimetres lower.
 * Seams and folds are reckoned from it, so a cropped tee needs only a smaller number.
 */
function tee(hem: number): Garment {
  // The outline runs along the shoulder to 300, cuts the sleeve on a slope back to the armpit at
  // 152,490 and goes on down the side. The sleeve's seam runs about 12 millimetres above that
  // slope, and the last two folds lie on the sleeve.
  const part = (side: Side) => ({
    outline: `${crewNeck[side]}H300V474L152 490L200 700V${hem}C120 ${hem + 8} 60 ${hem + 8} 0 ${hem + 5}Z`,
    seams: `${crewCollar[side]}${armhole}M0 ${hem - 7}C60 ${hem - 5} 120 ${hem - 5} 200 ${hem - 11}M150 478L300 462`,
    folds: [...bodyFolds(hem), '160,396 184,428 190,480 9', '202,376 220,420 218,474 8'],
  });
  // Both sides share one loose form, so only the neckline and the collar's seam tell front from
  // back.
  return sew(() => together(relaxedBody, shortSleeves), part('front'), part('back'));
}

/**
 * Only 2.5 millimetres wide, as mirroring doubles it to 5. The form should lie outside the
 * garment's own: that of zipBra is 6 from the body, the cloth 5. The two heights should match the
 * neckline and the hem.
 */
const zip = (form: Form, from: number, to: number): Part => ({
  dye: 'metal',
  form,
  outline: `M0 ${from}H2.5V${to}H0Z`,
});

const scoopFront = 'M0 404C40 402 62 380 70 340L74 230H108C104 330 104 392 190 446';
/**
 * Narrows to 46 between the shoulder blades, then widens to the side, where it ends 47 millimetres
 * lower than scoopFront. Several tops share it, so a change here shows in all of them.
 */
const racerBack = 'M0 374C22 362 58 330 76 230H110C100 330 60 390 46 424C62 470 110 488 190 493';

/**
 * Joined to the body of the zip jacket, whose outlines start at 222 as this does. A higher collar
 * needs both changed, or the outline cuts it off.
 */
const collar = solid([222, 0, 60, 66, -16], [250, 0, 64, 66, -14], [290, 0, 90, 62, -8]);

/**
 * Front and back are forms of their own, added to the hoodie after sewing. The front's outline
 * leaves the middle free above 346, where the neck shows, and crosses the middle slightly below
 * that, so that its mirrored halves overlap.
 */
const hood: Record<Side, Part> = {
  front: {
    form: solid(
      [212, 0, 76, 40, -30],
      [236, 0, 98, 66, -12],
      [268, 0, 108, 86, 0],
      [310, 0, 96, 104, 10],
      [350, 0, 60, 116, 14],
      [378, 0, 20, 118, 16],
    ),
    outline: 'M0 384C-6 370 -4 356 6 346C40 320 54 280 56 200H140V330C110 350 60 380 0 384Z',
    seams: 'M14 352C52 326 66 282 66 206',
    folds: ['110,250 96,310 40,360 14'],
  },
  back: {
    form: solid(
      [206, 0, 70, 70, 0],
      [236, 0, 100, 100, 0],
      [280, 0, 112, 126, 4],
      [350, 0, 104, 140, 8],
      [410, 0, 76, 138, 8],
      [452, 0, 24, 126, 6],
    ),
    outline: 'M0 206H140V460H0Z',
    seams: 'M0 206V452',
    folds: ['90,240 100,330 30,430 16', '50,230 60,320 14,410 14'],
  },
};

/**
 * Outlines may cross the middle on purpose: the strap of strappyBra runs from 86 to -50, and its
 * mirror image makes the X on the back. In highNeckBra the back turns inwards between 352 and 482,
 * which leaves an opening there once mirrored.
 */
export const tops = {
  racerbackBra: fitted(scoopFront, racerBack, 568, 26),
  strappyBra: fitted(
    'M0 426C30 424 60 406 80 372L85 230H96L93 372C104 410 130 436 190 452',
    'M86 230H98L-36 520H-50ZM0 506L190 496',
    568,
    26,
  ),
  longlineBra: fitted('M0 392C44 390 64 366 70 330L74 230H104C100 340 104 396 190 442', racerBack, 592, 26),
  highNeckBra: fitted(
    'M0 326C32 326 54 316 62 230H98C92 340 100 402 190 448',
    'M0 322C32 322 52 312 62 230H98C92 340 110 424 190 474V560H0V482C36 472 42 372 0 352ZM0 500H190',
    568,
    26,
  ),
  zipBra: trimmed(
    fitted('M0 390C36 388 58 366 64 330L66 230H116C110 340 110 396 190 442', racerBack, 572, 26),
    [zip(around(mannequin.front, 6), 392, 572)],
  ),
  racerTank: sew(
    () => relaxedBody,
    {
      outline: 'M0 366C44 364 64 336 70 230H106C102 350 112 424 200 462V838C120 852 60 852 0 848Z',
      seams: 'M0 838C60 842 120 842 200 828M0 378C54 376 76 340 80 260',
      folds: bodyFolds(840),
    },
    {
      outline:
        'M0 338C24 332 56 306 70 230H106C100 330 66 380 58 420C76 462 130 480 200 486V860C120 872 60 872 0 868Z',
      seams: 'M0 858C60 862 120 862 200 848',
      folds: bodyFolds(860),
    },
  ),
  fittedTank: fitted(
    'M0 378C44 376 62 350 68 320L72 230H106C102 340 106 396 190 442',
    'M0 350C40 348 60 330 66 230H106C100 340 112 410 190 452',
    792,
    12,
  ),
  croppedTank: fitted('M0 356C44 354 64 330 70 230H110C106 340 108 396 190 442', racerBack, 656, 12),
  tee: tee(838),
  croppedTee: tee(706),
  longSleeve: sew(
    snugWithSleeves,
    {
      outline: `${crewNeck.front}H320V830H180V802H0Z`,
      seams: `M0 790H180${crewCollar.front}${armhole}`,
      folds: [...waistFolds, ...elbowFolds],
    },
    {
      outline: `${crewNeck.back}H320V830H180V802H0Z`,
      seams: `M0 790H180${crewCollar.back}${armhole}`,
      folds: [...waistFolds, ...elbowFolds],
    },
  ),
  sweatshirt: sew(
    () => thick,
    {
      outline: `${crewNeck.front}H320V846H0Z`,
      seams: `M0 798H220M0 336C54 336 80 306 94 258${wideArmhole}`,
      folds: [...bodyFolds(800), ...elbowFolds],
    },
    {
      outline: `${crewNeck.back}H320V846H0Z`,
      seams: `M0 798H220${wideArmhole}`,
      folds: [...bodyFolds(800), ...elbowFolds],
    },
  ),
  zipJacket: trimmed(
    sew(
      (side) => together(snugWithSleeves(side), collar),
      {
        outline: 'M0 262C14 250 36 240 60 222H320V830H180V806H0Z',
        seams: `M0 792H180M40 300C70 296 84 286 96 262${armhole}M96 440C110 560 100 680 112 800M60 700L104 640`,
        folds: [...waistFolds, ...elbowFolds],
      },
      {
        outline: 'M0 222H320V830H180V806H0Z',
        seams: `M0 792H180M0 286C40 286 70 280 90 268${armhole}M0 400C60 400 110 420 150 460`,
        folds: [...waistFolds, ...elbowFolds],
      },
    ),
    [zip(around(mannequin.front, 22), 258, 806)],
  ),
  hoodie: trimmed(
    sew(
      () => thick,
      {
        outline: 'M0 320C40 312 62 296 72 230H320V846H0Z',
        seams: `M0 798H220${wideArmhole}M52 798V640L120 700V798`,
        folds: [...bodyFolds(800), ...elbowFolds],
      },
      {
        outline: 'M0 284H320V846H0Z',
        seams: `M0 798H220${wideArmhole}`,
        folds: [...bodyFolds(800), ...elbowFolds],
      },
    ),
    [zip(relaxedBody, 320, 846), hood.front, cords(352, 470)],
    [hood.back],
  ),
} satisfies Record<string, Garment>;
