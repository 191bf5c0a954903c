import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./next-screens'), typeof import('./next-screens.web')>;

/** The bundler's own: brings code and runs nothing of it. */
declare const __prefetchImport: (module: string) => void;

/** What most shoppers go on to, in about that order. */
const next = [
  // Home asks a newcomer for the location before it shows its posts.
  () => __prefetchImport('@src/widgets/onboarding/RequestLocationPermissions'),
  () => __prefetchImport('@framework/engagement/feed/views'),
  () => __prefetchImport('@src/portals/shop.portal'),
  () => __prefetchImport('@src/portals/category.portal'),
  () => __prefetchImport('@src/portals/listing.portal'),
  () => __prefetchImport('@src/portals/product-details.portal'),
  () => __prefetchImport('@src/portals/cart.portal'),
  () => __prefetchImport('@src/portals/checkout.portal'),
];

/** A press on the way there finds the code in the browser. Asking for all of it at once would hold up the page. */
export const loadNextScreens = (): void => {
  for (const load of next) setTimeout(load);
};
