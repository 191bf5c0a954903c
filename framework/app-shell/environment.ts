import * as device from '@platform/native-constants';

/** What the framework itself reads of an environment record. */
export interface FrameworkEnvironment {
  /** False switches the caching of one kind of builder download off. */
  caching?: Record<string, boolean>;
  disableCaching?: boolean;
  /** Names of records that the developer menu doesn't offer. */
  hiddenEnvs?: readonly string[];
  app?: {
    caching?: Record<string, boolean>;
    /** The editors' content service, by its host alone. */
    cms?: { baseURL: string };
    bravix?: {
      /** The public half of the key that signs the builder's scripts. An empty one lets them run unsigned. */
      codeKey?: string;
    };
  };
}

const configs: Record<string, FrameworkEnvironment> = {};

export const registerEnvironmentConfig = (name: string, record: FrameworkEnvironment) => {
  configs[name] = record;
};

export const getEnvironmentConfigs = (): Readonly<Record<string, FrameworkEnvironment>> => configs;

/** All registered records by name, and the selected one. */
export const envs = getEnvironmentConfigs();
/** The framework's view of it, for the framework alone. An app reads the typed record that it got back. */
export let env: FrameworkEnvironment | undefined;
export let envName = 'prod';

/**
 * Registers the records that are compiled into the app and selects the one that the device names, else the one
 * that the build is made for, else the one called "prod". The app keeps the answer, which has the type of its records.
 */
export function loadEnvironment<Record extends FrameworkEnvironment>(
  index: Readonly<{ [name: string]: Record | undefined }>,
): Record | undefined {
  for (const [key, record] of Object.entries(index)) {
    if (record) registerEnvironmentConfig(key, record);
  }
  if (Object.keys(configs).length === 0)
    throw new Error('Failed to load any envs, did you forget to run init?');
  envName = [device.envName, device.builtEnvName].find((name) => index[name]) ?? 'prod';
  const selected = index[envName];
  env = selected;
  return selected;
}
