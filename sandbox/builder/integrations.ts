import { settings } from '../settings.ts';

const integration = (id: number, value: string, name: string, values: Record<string, string>) => ({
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

/** Shops on other platforms. The paths lead to where the sandbox plays them. */
const adapters = (origin: string) => [
  integration(4, 'shopify', 'Shopify', {
    domain: `${origin}/shopify/api/2021-10/graphql.json`,
    storefrontAccessToken: 'solvane-demo',
    extraAccessScopes: 'unauthenticated_read_product_inventory, unauthenticated_read_product_tags',
    productIndexExpansion: 'options, variants, inventory',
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
  integration(1, 'salesforce', 'Salesforce Commerce Cloud', { storeCurrencyCode: 'AUD' }),
  integration(2, 'cmsCategories', 'Brand Cms Categories', { cmsPropertyId: '1' }),
  integration(3, 'bazaarvoice', 'Bazaarvoice', { endpoint: `${origin}/reviews-api/`, passkey: 'sandbox' }),
  ...(settings.published.includes('broken') ? [integration(9, 'pigeons', 'Carrier pigeons', {})] : []),
  ...(settings.adapters && property === '1' ? adapters(origin) : []),
  ...['account', 'analytics', 'cart', 'content', 'product', 'review', 'search'].map(domain),
];
