import { lateComponent } from '@framework/components/late-component';
import { registerPortalComponent } from '@framework/engagement/portal-registry';

/** What the app adds to its posts. The code of each comes with the first post that holds it. */
const portals = {
  'feeds-mybag-portal': async () => (await import('./portals/FeedsMyBagPortal')).FeedsMyBagPortal,
  'feeds-recentlyviewed-portal': async () =>
    (await import('./portals/FeedsRecentlyViewedPortal')).FeedsRecentlyViewedPortal,
  'feeds-wishlist-portal': async () => (await import('./portals/FeedsWishlistPortal')).FeedsWishlistPortal,
  'feeds-recommended-portal': async () =>
    (await import('./portals/FeedsRecommendedPortal')).FeedsRecommendedPortal,
  'feeds-completethelook-portal': async () => (await import('./portals/FeedsCTLPortal')).FeedsCTLPortal,
  'feeds-pushbanner-portal': async () => (await import('./portals/PushBannerPortal')).PushBannerPortal,
  'feeds-myorders-portal': async () => (await import('./portals/MyOrdersPortal')).MyOrdersPortal,
};

for (const [name, load] of Object.entries(portals)) registerPortalComponent(name, lateComponent(load));
