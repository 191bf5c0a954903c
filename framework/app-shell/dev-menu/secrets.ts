/** Stands for every secret, whatever its length. */
export const MASK = '********';

/** Names of settings that hold a credential, such as "apiKey", "x-dw-client-id" and "hostAuth". */
const credential = /(key|token|secret|password|dsn|client[-_]?id|auth|authorization)s?$/i;

const isGroup = (value: unknown) => typeof value === 'object' && !Array.isArray(value);

const hideCredential = (name: string, value: unknown) =>
  value !== undefined && credential.test(name) && !isGroup(value) ? MASK : value;

/** Settings as a text to read, in which no credential is told. */
export const describeSettings = (settings: unknown): string => JSON.stringify(settings, hideCredential, 2);
