const slugs = [
  'discover',
  'for-you',
  'shop-clothing',
  'shop-features',
  'shop-collections',
  'shop-sale',
  'bag-banner',
  'feeds-empty-wishlist',
] as const;

export type TagSlug = (typeof slugs)[number];

/** Under which readers find posts. Apps have names of their own for them, which they look up by the title. */
export const tags = slugs.map((slug, index) => ({ id: `tag-${index + 1}`, slug, title: slug }));

export const idOf = (slug: TagSlug) => tags.find((tag) => tag.slug === slug)?.id;
