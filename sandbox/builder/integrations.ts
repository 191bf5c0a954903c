import { settings } from '../settings.ts';

const integration = (id: number, value: string, name: string, values: Record<string, unknown>) => ({
  id,
  integration: { value, name },
  integration_setting_values: Object.entries(values).map(([option, set]) => ({
    integration_setting_option: { value: option },
    value: set,
  })),
});

/** What apps find the shop by that serves the domain. */
const domain = (name: string, index: number) => ({
  id: 11 + index,
  integration: {
    value: 'solvane',
    name: `Solvane ${name}`,
    integration_type: { name: `${name}-domain` },
  },
  integration_setting_values: [],
});

const SHOP = 1;

/** Shops on other platforms, and other services beside them. The paths lead to where the sandbox plays them. */
const adapters = (origin: string) => [
  integration(4, 'shopify', 'Shopify', {
    domain: `${origin}/shopify/api/2021-10/graphql.json`,
    storefrontAccessToken: 'solvane-demo',
    extraAccessScopes: 'unauthenticated_read_product_inventory, unauthenticated_read_product_tags',
    productIndexExpansion: 'options, variants, inventory',
  }),
  integration(21, 'algolia', 'Hosted search', {
    appId: 'solvane',
    apiKey: 'solvane-demo',
    searchOptions: {
      // There is no other host to go on to when a busy machine takes longer than the client would wait.
      timeouts: { connect: 10_000, read: 10_000, write: 10_000 },
      hosts: [{ url: `${new URL(origin).host}/algolia`, accept: 'readWrite', protocol: 'http' }],
    },
    productIndexName: 'products',
    querySuggestionsIndexName: 'suggestions',
    productIdAttribute: 'id',
    commerceDataSourceId: SHOP,
  }),
  integration(22, 'bazaarvoice', 'Bazaarvoice', {
    endpoint: `${origin}/reviews-api/`,
    passkey: 'solvane-demo',
  }),
  integration(23, 'powerreviews', 'PowerReviews', {
    endpoint: `${origin}/powerreviews/`,
    merchantId: '7',
    apikey: 'solvane-demo',
  }),
  integration(24, 'turnto', 'TurnTo', { endpoint: `${origin}/turnto/`, key: 'solvane-demo' }),
  integration(25, 'contentful', 'Contentful', {
    space: 'solvane',
    accessToken: 'solvane-demo',
    host: new URL(origin).host,
    basePath: '/contentful',
    insecure: true,
  }),
  integration(26, 'contentstack', 'Contentstack', {
    api_key: 'solvane',
    delivery_token: 'solvane-demo',
    environment: 'production',
    host: `${origin}/contentstack`,
  }),
  integration(5, 'commercetools', 'commercetools', {
    authHost: `${origin}/commercetools`,
    apiHost: `${origin}/commercetools`,
    projectKey: 'solvane',
    clientId: 'solvane-demo',
    clientSecret: 'demo',
  }),
];

/** The services that editors can take data from. */
export const integrations = (property: string, origin: string) => [
  integration(SHOP, 'salesforce', 'Salesforce Commerce Cloud', {
    endpoint: `${origin}/s/SVAU/dw/shop/v20_4`,
    clientId: 'solvane-demo',
    storeCurrencyCode: 'AUD',
  }),
  integration(2, 'cmsCategories', 'Brand Cms Categories', { cmsPropertyId: '1' }),
  integration(3, 'bazaarvoice', 'Bazaarvoice', { endpoint: `${origin}/reviews-api/`, passkey: 'sandbox' }),
  ...(settings.published.includes('broken') ? [integration(9, 'pigeons', 'Carrier pigeons', {})] : []),
  ...(settings.adapters && property === '1' ? adapters(origin) : []),
  ...['account', 'analytics', 'cart', 'content', 'product', 'review', 'search'].map(domain),
];
