/*
 * Draws people in yoga and running poses from rows of joints instead of outlines. Each limb
 * becomes a chain of overlapping circles along a smooth curve, which gives it round ends and a
 * changing thickness. A pose is a list of limbs painted in order: the far arm comes first and is
 * covered by the trunk, clothes lie over skin, and the order of the list is all that gives depth.
 * The colours come from a look, so any pose can be drawn with any look.
 */
import { colors, type Drawing } from './drawing.ts';

/** x, y and the half width of the limb there. */
type Joint = readonly [x: number, y: number, radius: number];

/**
 * Steps between two joints. The farthest neighbours are about 40 units apart, so the circles lie
 * little more than 1 apart, well within the smallest radius of 2, and the edge looks smooth.
 */
const STEPS = 32;

/** Follows a smooth curve through the joints, as wide as they say. */
function limb(color: string, ...joints: Joint[]): string {
  const dots: string[] = [];
  // Goes through the pairs of neighbouring joints; since the first is sliced off, index points at
  // the start of each pair. A limb with a single joint would draw nothing.
  joints.slice(1).forEach((to, index) => {
    const from = joints[index] ?? to;
    // At either end of the limb there is no further joint, so the end joint stands in for it.
    const before = joints[index - 1] ?? from;
    const after = joints[index + 2] ?? to;
    // A Catmull-Rom spline: it gives b at t 0 and c at t 1, and the joints on both sides set the
    // direction, so pairs meet without a kink. For the first arm of the lunge, x goes from 156 to
    // 166 with 170 next, and is 160.75 halfway.
    const between = (axis: 0 | 1, t: number) => {
      const [a, b, c, d] = [before[axis], from[axis], to[axis], after[axis]];
      return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    };
    // Both ends are included, so an inner joint is drawn twice, which doesn't show in an opaque
    // colour.
    for (let step = 0; step <= STEPS; step += 1) {
      const t = step / STEPS;
      // The radius changes evenly, not along the curve: halfway between 7 and 5.5 it is 6.25.
      const radius = from[2] + (to[2] - from[2]) * t;
      dots.push(
        `<circle cx="${between(0, t).toFixed(2)}" cy="${between(1, t).toFixed(2)}" r="${radius.toFixed(2)}"/>`,
      );
    }
  });
  return `<g fill="${color}">${dots.join('')}</g>`;
}

interface Look {
  skin: string;
  hair: string;
  top: string;
  leggings: string;
  /**
   * Just the runner reads this, and falls back to white; the other two poses are barefoot.
   */
  shoes?: string;
}

/**
 * Checked against the type but not widened to it, so a misspelt name of a look is an error where
 * it is used.
 */
export const looks = {
  rose: { skin: '#D9A583', hair: '#4A3B36', top: colors.rose, leggings: colors.ink },
  clay: { skin: '#9C6B4E', hair: '#2A211E', top: colors.offWhite, leggings: '#B5786A', shoes: colors.ink },
  pine: { skin: '#EBC3A6', hair: '#8A5A3C', top: colors.success, leggings: colors.success },
} satisfies Record<string, Look>;

/** A crescent lunge, arms up. */
export const lunge = ({ skin, hair, top, leggings }: Look): Drawing => ({
  width: 250,
  height: 230,
  content: [
    limb(skin, [156, 66, 7], [166, 42, 5.5], [170, 18, 4.2], [172, 4, 3]),
    limb(skin, [36, 205, 4.5], [24, 215, 4.5], [18, 217, 3]),
    limb(leggings, [142, 132, 14], [110, 152, 12], [80, 178, 8.5], [54, 194, 7], [38, 204, 5]),
    limb(skin, [202, 202, 4.6], [204, 213, 4.6], [218, 216, 3.6]),
    limb(skin, [148, 60, 6], [150, 46, 5.5]),
    limb(skin, [147, 66, 11], [148, 90, 10.5], [144, 118, 12]),
    limb(top, [148, 70, 12.2], [149, 84, 11.6], [148, 92, 11]),
    limb(
      leggings,
      [143, 118, 12.6],
      [143, 130, 15],
      [172, 137, 13.5],
      [196, 143, 11],
      [200, 172, 8.5],
      [202, 200, 5.5],
    ),
    limb(skin, [152, 36, 10.5], [153, 41, 9]),
    limb(hair, [146, 30, 8.5], [152, 26, 8], [158, 28, 4]),
    limb(hair, [139, 24, 5.5], [140, 23, 5.5]),
    limb(skin, [146, 66, 7.5], [139, 42, 5.8], [142, 18, 4.4], [146, 4, 3]),
  ].join(''),
});

/** A runner in mid-stride, heading right. */
export const runner = ({ skin, hair, top, leggings, shoes = '#FFFFFF' }: Look): Drawing => ({
  width: 220,
  height: 220,
  content: [
    limb(skin, [138, 70, 7], [164, 88, 5.6], [186, 70, 4.4], [194, 58, 3.6]),
    limb(shoes, [58, 176, 5.5], [50, 186, 5], [44, 196, 3.6]),
    limb(leggings, [120, 130, 13], [104, 166, 10.5], [84, 172, 8.5], [62, 174, 5.4]),
    limb(skin, [142, 60, 6], [148, 46, 5.5]),
    limb(skin, [138, 68, 11.5], [132, 94, 10.5], [122, 118, 12]),
    limb(top, [139, 68, 12.6], [135, 88, 11.6], [131, 98, 11]),
    limb(shoes, [168, 196, 5.6], [178, 203, 5], [188, 202, 3.6]),
    limb(
      leggings,
      [123, 116, 12.4],
      [122, 128, 14.5],
      [148, 140, 13],
      [172, 150, 10.5],
      [172, 170, 8.5],
      [168, 192, 5.4],
    ),
    limb(skin, [151, 34, 10.5], [153, 39, 9]),
    limb(hair, [144, 28, 8.5], [150, 24, 8], [157, 26, 4]),
    limb(hair, [138, 27, 5], [124, 30, 5], [112, 40, 2]),
    limb(skin, [134, 68, 7.5], [106, 86, 5.8], [112, 104, 5], [122, 112, 4]),
  ].join(''),
});

/** A tree pose, hands joined overhead. */
export const tree = ({ skin, hair, top, leggings }: Look): Drawing => ({
  width: 120,
  height: 250,
  content: [
    limb(skin, [47, 78, 6.5], [34, 50, 5.2], [50, 22, 4], [59, 4, 2.6]),
    limb(skin, [73, 78, 6.5], [86, 50, 5.2], [70, 22, 4], [61, 4, 2.6]),
    limb(skin, [60, 230, 4.8], [60, 240, 4.6], [70, 243, 3.6]),
    limb(skin, [60, 74, 6], [60, 60, 5.4]),
    limb(skin, [52, 82, 8], [60, 79, 9], [68, 82, 8]),
    limb(skin, [60, 88, 13], [60, 110, 10.5], [60, 132, 13]),
    limb(top, [60, 88, 14], [60, 98, 12.6], [60, 104, 12]),
    limb(leggings, [60, 130, 13.6], [59, 144, 15.5], [59, 172, 11.5], [60, 200, 8.6], [60, 228, 5.6]),
    limb(leggings, [64, 142, 13.5], [88, 162, 11.5], [104, 174, 9.5], [86, 180, 7.5], [70, 182, 5.4]),
    limb(skin, [71, 182, 4.6], [64, 190, 4], [60, 196, 3]),
    limb(skin, [60, 46, 10.5], [60, 51, 9]),
    limb(hair, [52, 40, 5], [60, 37, 7.5], [68, 40, 5]),
    limb(hair, [60, 28, 5.6], [60.1, 28, 5.6]),
  ].join(''),
});
