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

/** The services that editors can take data from. */
export const integrations = () => [
  integration(1, 'salesforce', 'Salesforce Commerce Cloud', { storeCurrencyCode: 'AUD' }),
  integration(2, 'cmsCategories', 'Brand Cms Categories', { cmsPropertyId: '1' }),
  ...(settings.published.includes('broken') ? [integration(3, 'pigeons', 'Carrier pigeons', {})] : []),
  ...['account', 'analytics', 'cart', 'content', 'product', 'review', 'search'].map(domain),
];
