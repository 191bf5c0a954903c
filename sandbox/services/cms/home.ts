/*
 * Builds the banner content of the first screen for one origin, since the picture addresses
 * contain it. A banner names its audience by ids, and `targets` says what those ids mean, so the
 * two must keep the same spelling. The small helpers inside `home` share its origin and build the
 * banners from a range's id, which also forms the link and the picture's file name.
 */
import { ranges } from '../../shop/ranges.ts';

type CollectionId = 'halo' | 'contour' | 'tempo' | 'ridge' | 'drift';

/** Where some of the banners belong. */
export const targets = [
  { id: 'australia', kind: 'country', values: ['AU'] },
  { id: 'america', kind: 'region', values: ['North America', 'South America'] },
];

/** The banners of the first screen. */
export function home(origin: string) {
  // The height is three fifths of the width: 500 gives 300, and 1000 gives 600.
  const picture = (range: CollectionId, width: number) => ({
    path: `${origin}/images/banners/${range}.jpg?sw=${width}`,
    width,
    height: width * 0.6,
  });
  // A banner without further arguments gets an empty list of targets.
  const banner = (range: CollectionId, title: string, ...targets: string[]) => ({
    Title: title,
    Link: `solvane://shop/pindex/collection-${range}`,
    Image: picture(range, 500),
    'Retina-Image': picture(range, 1000),
    targets,
  });
  const forRange = (range: CollectionId) => [banner(range, ranges[range].name)];
  return {
    'Banner-Top': {
      instances: [
        banner('halo', 'Halo: our softest cloth'),
        banner('tempo', 'Tempo: ready for the marathon in New York', 'america'),
        banner('contour', 'Contour: new colours for the Australian summer', 'australia'),
      ],
    },
    'Banner-Bottom': {
      instances: [
        banner('ridge', 'Ridge: from the mat to the street'),
        banner('drift', 'Drift: for slow mornings'),
      ],
    },
    Range: {
      instantiable: true,
      instances: { halo: forRange('halo'), contour: forRange('contour'), tempo: forRange('tempo') },
    },
  };
}
