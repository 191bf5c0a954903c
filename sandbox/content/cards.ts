const ranges = ['halo', 'contour', 'tempo', 'ridge', 'drift'] as const;

type Range = (typeof ranges)[number];

/** A picture of a range, as the shop's image server has them. */
const pictureOf = (range: Range) => ({ id: `picture-${range}`, path: `/images/stories/${range}.jpg` });

const linkTo = (range: Range) => `/shop/pindex/collection-${range}`;

/** What the editors have written, one of each card that the app can draw. Both content services keep the same. */
export const cards = {
  banner: {
    picture: pictureOf('halo'),
    title: 'Halo',
    description: 'So soft that you forget it. So dense that nothing shows.',
    action: { title: 'Shop Halo', href: linkTo('halo') },
  },
  button: {
    picture: pictureOf('tempo'),
    description: 'A runner in the Tempo range',
    action: { title: 'Shop Tempo', href: linkTo('tempo') },
  },
  link: {
    picture: pictureOf('ridge'),
    description: 'Ribbed layers of the Ridge range',
    action: { title: 'Mat to brunch', href: linkTo('ridge') },
  },
  image: {
    picture: pictureOf('drift'),
    description: 'See the Drift range',
    href: linkTo('drift'),
  },
  slides: [
    { picture: pictureOf('contour'), description: 'See the Contour range', href: linkTo('contour') },
    { picture: pictureOf('tempo'), description: 'See the Tempo range', href: linkTo('tempo') },
    { picture: pictureOf('ridge'), description: 'See the Ridge range', href: linkTo('ridge') },
  ],
  text: 'Every range is worn for a season by our own teams before it gets a name.',
};

/** All of them are as large. */
export const pictureSize = { width: 1000, height: 1250 };

/** How large the cards show them, in points. */
export const shownSize = { width: 200, height: 250 };

/** Each once, whatever it is part of. */
export const pictures = ranges.map(pictureOf);
