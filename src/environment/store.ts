import { developmentHost as host } from '@platform/development-host';
import type { Region } from './regions';

// The production record. Hosts, ids and keys are settings of the build; each one left out has a value that the sandbox
// takes. The bundler only fills in settings that are written out in full. Whoever has the app can read them: no secret
// may be among them.

const storefronts: Record<Region, { host: string; siteId: string; locale: string; currency: string }> = {
  au: {
    host: process.env.EXPO_PUBLIC_STOREFRONT_AU ?? host,
    siteId: 'SVAU',
    locale: 'en_AU',
    currency: 'AUD',
  },
  nz: {
    host: process.env.EXPO_PUBLIC_STOREFRONT_NZ ?? host,
    siteId: 'SVNZ',
    locale: 'en_NZ',
    currency: 'NZD',
  },
  us: {
    host: process.env.EXPO_PUBLIC_STOREFRONT_US ?? host,
    siteId: 'SVUS',
    locale: 'en_US',
    currency: 'USD',
  },
  ca: {
    host: process.env.EXPO_PUBLIC_STOREFRONT_CA ?? host,
    siteId: 'SVCA',
    locale: 'en_CA',
    currency: 'CAD',
  },
};

const clientId = process.env.EXPO_PUBLIC_SHOP_CLIENT_ID ?? '00000000-0000-4000-8000-000000000000';

const sitePath = (region: Region, page: string) => {
  const { siteId, locale } = storefronts[region];
  return `${storefronts[region].host}/on/demandware.store/Sites-${siteId}-Site/${locale}/${page}`;
};

function apiConfig(region: Region) {
  const { host, siteId, currency } = storefronts[region];
  const endpoint = `${host}/s/${siteId}/dw/shop/v20_4`;
  return {
    clientId,
    endpoint,
    storeCurrencyCode: currency,
    // In Canada the storefront's own first step asks for what the app has already sent.
    checkoutUrl: sitePath(region, `Checkout-Begin${region === 'ca' ? '?stage=payment#payment' : ''}`),
    networkClient: {
      baseURL: endpoint,
      headers: { origin: endpoint, 'x-dw-client-id': clientId, 'User-Agent': 'Solvane-App' },
    },
  };
}

const byRegion = <Value>(read: (region: Region) => Value): Record<Region, Value> => ({
  au: read('au'),
  nz: read('nz'),
  us: read('us'),
  ca: read('ca'),
});

const engagement = {
  baseURL: process.env.EXPO_PUBLIC_ENGAGEMENT_URL ?? `${host}/engagement-general/v1`,
  cacheTTL: 0,
  apiKey: process.env.EXPO_PUBLIC_ENGAGEMENT_KEY ?? 'sandbox',
};

const builderUrl = process.env.EXPO_PUBLIC_BUILDER_URL ?? `${host}/tessel/v1`;

/** Anybody can sign with its other half, which lies in the sandbox. */
const demoKey = '86842e048206b71ef2784281c2dbb030a5e145181450a219300f95b6c676c1ce';

export const store = {
  app: {
    caching: { components: true, fonts: true, routes: true, screens: true, theme: true },
    dataSource: {
      type: 'salesforce',
      categoryFormat: 'list',
      /** Nothing reads it. */
      enableProxy: true,
      email: process.env.EXPO_PUBLIC_CONTACT_EMAIL ?? 'care@solvane.example',
      /** Authorization of storefront pages that aren't public yet. */
      hostAuth: process.env.EXPO_PUBLIC_STOREFRONT_AUTH,
      ...byRegion((region) => ({ apiConfig: apiConfig(region) })),
    },
    bravix: {
      baseURL: builderUrl,
      cacheTTL: 0,
      appId: process.env.EXPO_PUBLIC_BUILDER_APP_ID ?? '1',
      apiKey: process.env.EXPO_PUBLIC_BUILDER_KEY ?? 'Bearer sandbox',
      /**
       * The public half of the key that its scripts are signed with. With an empty one they run unsigned, without one
       * not at all.
       */
      codeKey:
        process.env.EXPO_PUBLIC_BUILDER_CODE_KEY ?? (builderUrl.startsWith(`${host}/`) ? demoKey : undefined),
      /** Records of the builder that stand for the app's own data sources. */
      integrations: {
        commerce: process.env.EXPO_PUBLIC_BUILDER_COMMERCE_ID ?? '1',
        categories: process.env.EXPO_PUBLIC_BUILDER_CATEGORIES_ID ?? '2',
      },
    },
    engagement: { ...engagement, appId: process.env.EXPO_PUBLIC_ENGAGEMENT_APP_ID ?? 'sandbox' },
    engagementLegacy: { ...engagement, appId: process.env.EXPO_PUBLIC_FEED_APP_ID ?? 'sandbox-feed' },
    cms: {
      baseURL: process.env.EXPO_PUBLIC_CMS_HOST ?? host.replace(/^https?:\/\//, ''),
      environment: 4,
      propertyId: Number(process.env.EXPO_PUBLIC_CMS_PROPERTY_ID ?? 1),
      token: process.env.EXPO_PUBLIC_CMS_TOKEN ?? 'sandbox',
    },
    solvaneUrls: {
      wishlistShareLink: byRegion((region) => sitePath(region, 'Wishlist-ShowOthers')),
      defaultCarouselImageURL:
        process.env.EXPO_PUBLIC_CATEGORY_IMAGE ?? `${host}/images/categories/default.jpg`,
    },
    desktopHost: byRegion((region) => storefronts[region].host) as Partial<Record<Region, string>>,
    sentryDSN: process.env.EXPO_PUBLIC_CRASH_DSN,
    leanplum: {
      appId: process.env.EXPO_PUBLIC_MARKETING_APP_ID ?? 'sandbox',
      prodKey: process.env.EXPO_PUBLIC_MARKETING_PROD_KEY ?? 'sandbox',
      devKey: process.env.EXPO_PUBLIC_MARKETING_DEV_KEY ?? 'sandbox',
    },
    loqate: {
      networkClient: {
        baseURL: process.env.EXPO_PUBLIC_ADDRESS_URL ?? `${host}/harmony/rest/v2/address`,
        auth: {
          username: process.env.EXPO_PUBLIC_ADDRESS_USER ?? 'sandbox',
          password: process.env.EXPO_PUBLIC_ADDRESS_PASSWORD ?? 'sandbox',
        },
      },
    },
    bazaarVoice: {
      endpoint: process.env.EXPO_PUBLIC_REVIEWS_URL ?? `${host}/reviews-api/`,
      passkey: process.env.EXPO_PUBLIC_REVIEWS_KEY ?? 'sandbox',
      apiversion: '5.5',
      displaycode: process.env.EXPO_PUBLIC_REVIEWS_DISPLAY_CODE ?? '1-en_us',
    },
    einstein: {
      baseURL: process.env.EXPO_PUBLIC_RECOMMENDATIONS_URL ?? `${host}/v3/personalization/recs/sandbox-SVAU`,
      headers: { 'x-cq-client-id': process.env.EXPO_PUBLIC_RECOMMENDATIONS_KEY ?? 'sandbox' },
    },
    curalate: {
      baseURL: process.env.EXPO_PUBLIC_PHOTOS_URL ?? `${host}/customer-photos/v1`,
      datasourceId: process.env.EXPO_PUBLIC_PHOTOS_SOURCE ?? 'sandbox',
      reelId: process.env.EXPO_PUBLIC_PHOTOS_REEL ?? 'sandbox',
      mediaContentType: 'Fanreel',
      instagram: {
        appId: process.env.EXPO_PUBLIC_INSTAGRAM_APP_ID ?? '1',
        loginUrl: process.env.EXPO_PUBLIC_INSTAGRAM_LOGIN_URL ?? `${host}/photo-network/oauth/authorize`,
        /** Where the login ends: a page that leads nowhere else. */
        redirectUrl: process.env.EXPO_PUBLIC_INSTAGRAM_REDIRECT ?? `${host}/photo-network/signed-in`,
        /** On a server of the retailer's, which knows the secret that the network wants for a token. */
        tokenUrl: process.env.EXPO_PUBLIC_INSTAGRAM_TOKEN_URL ?? `${host}/photo-network/oauth/access_token`,
        scopes: ['user_profile', 'user_media'],
      },
      facebook: {
        appId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '1',
        scopes: ['email', 'user_photos'],
      },
    },
    radarIO: {
      baseURL: process.env.EXPO_PUBLIC_PLACES_URL ?? `${host}/places/v1`,
      headers: { Authorization: process.env.EXPO_PUBLIC_PLACES_KEY ?? 'sandbox' },
    },
    appReviewPromptConfig: {
      appleAppID: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',
      googlePackageName: 'com.solvane.app',
      fallbackPlatformURL: '',
    },
  },
};
