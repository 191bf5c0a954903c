import { TLNetwork } from '@framework/network';
import { developmentHost } from '@platform/development-host';

/** Where the hosted builder answers, by the names of its environments. */
const hosts = new Map([
  ['prod', process.env.EXPO_PUBLIC_BUILDER_URL ?? `${developmentHost}/tessel/v1`],
  ['uat', process.env.EXPO_PUBLIC_BUILDER_TEST_URL ?? `${developmentHost}/tessel/v1`],
  ['local', `${developmentHost}/v1`],
]);

/** A client of the builder in which an app's screens and fonts are kept. */
export const builderNetwork = (environment = 'prod'): TLNetwork =>
  new TLNetwork({ baseURL: hosts.get(environment) });
