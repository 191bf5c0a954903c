import type { CommercetoolsConfig } from './base';

/** The sandbox's project. */
export const projectAt = ({ url }: { url: string }): CommercetoolsConfig => ({
  authHost: `${url}/commercetools`,
  apiHost: `${url}/commercetools`,
  projectKey: 'solvane',
  clientId: 'test',
  clientSecret: 'test-secret',
});
