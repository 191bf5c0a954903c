/** Garments of one cloth, made to be worn together. */
export interface Range {
  name: string;
  about: string;
  /**
   * Free text, since it isn't always a plain composition: summit adds a finish and studio points
   * to the label. Where shares are given they add up to 100, such as 62 + 30 + 8 for ridge.
   */
  fabric: string;
  care: string;
}

/**
 * Shared by halo, contour, tempo and ridge, so a change here alters the advice for all four. The
 * other ranges spell out their own.
 */
const coldWash = 'Cold gentle machine wash with like colours. Do not tumble dry.';

/**
 * `satisfies` checks that each entry has all four texts but keeps the exact keys. Annotating the
 * constant as Record<string, Range> instead would widen `RangeId` to any string.
 */
export const ranges = {
  halo: {
    name: 'Halo',
    about:
      'Our softest cloth, brushed on both sides until it feels like a second skin, and dense enough for every fold forward.',
    fabric: '76% recycled nylon, 24% elastane',
    care: coldWash,
  },
  contour: {
    name: 'Contour',
    about:
      'A smooth, firm knit that holds you in from the first warm-up to the last rep and springs back wash after wash.',
    fabric: '70% nylon, 30% elastane',
    care: coldWash,
  },
  tempo: {
    name: 'Tempo',
    about:
      'Feather-light, quick to dry and cut for speed, with reflective details that find you on early starts.',
    fabric: '84% recycled polyester, 16% elastane',
    care: coldWash,
  },
  ridge: {
    name: 'Ridge',
    about:
      'Seamless ribbing that follows every curve without a single side seam, and looks as good with jeans as on the mat.',
    fabric: '62% nylon, 30% lyocell, 8% elastane',
    care: coldWash,
  },
  drift: {
    name: 'Drift',
    about:
      'Brushed organic cotton with a touch of modal: made for slow mornings, school runs and the walk home after class.',
    fabric: '66% organic cotton, 28% modal, 6% elastane',
    care: 'Cold machine wash inside out. Reshape while damp and dry in the shade.',
  },
  breeze: {
    name: 'Breeze',
    about: 'A slubby, airy jersey with a soft drape that lets the heat out and never clings.',
    fabric: '52% lyocell, 48% organic cotton',
    care: 'Cold machine wash with like colours. Warm iron on the reverse.',
  },
  summit: {
    name: 'Summit',
    about:
      'Warm where it counts: a weatherproof face, a fleecy inside and room to layer, for training that ignores the forecast.',
    fabric: '88% recycled polyester, 12% elastane, water-repellent finish without PFAS',
    care: 'Cold machine wash, no softener. Tumble dry on low to refresh the finish.',
  },
  studio: {
    name: 'Studio',
    about: 'The small things that make a session run smoothly, made to last for a thousand of them.',
    fabric: 'See the label of each colour',
    care: 'Wipe or hand wash with mild soap and let it dry in the air.',
  },
} satisfies Record<string, Range>;

/**
 * Follows the keys above: a new range is accepted as soon as it has an entry, and removing or
 * renaming one makes code that names it under this type fail to compile.
 */
export type RangeId = keyof typeof ranges;
