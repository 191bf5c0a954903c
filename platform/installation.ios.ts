import { getInstallationTimeAsync } from 'expo-application';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./installation'), typeof import('./installation.ios')>;

/** An update of the app leaves the time as it is. */
export const getInstallation = async () => (await getInstallationTimeAsync()).toISOString();
