import { env } from '@framework/app-shell/environment';
import { loadOnce } from '@framework/load-once';
import { isSecureAddress } from '@platform/secure-address';

/** The last line of a script, with the break before it. */
const SIGNATURE = /\n\/\/# signature=([0-9a-f]{128})\n?$/;

/** What a script is for, as the line before its signature names it. It runs nowhere else. */
export type Purpose = `component ${string}` | 'framework' | 'integration' | 'script' | 'web page';

const isFor = (script: string, purpose: Purpose) =>
  script.replace(SIGNATURE, '').endsWith(`\n//# for=${purpose}`);

async function verify(script: string, key: string) {
  const found = SIGNATURE.exec(script);
  if (!found) return false;
  const [, signature = ''] = found;
  const [{ ed25519 }, { hexToBytes }] = await Promise.all([
    import('@noble/curves/ed25519.js'),
    import('@noble/curves/utils.js'),
  ]);
  // What has just been drawn comes onto the screen first.
  await new Promise((resolve) => setTimeout(resolve));
  return ed25519.verify(
    hexToBytes(signature),
    new TextEncoder().encode(script.slice(0, found.index)),
    hexToBytes(key),
  );
}

const checks = new Map<string, () => Promise<boolean>>();

const codeKey = () => env?.app?.bravix?.codeKey;

/**
 * Whether the key of this build has signed the script for this purpose. Found out once for each: a phone does nothing
 * else meanwhile, for as long as some frames take.
 */
export async function isSigned(script: string, purpose: Purpose): Promise<boolean> {
  const key = codeKey();
  if (!key || !isFor(script, purpose)) return false;
  const id = key + script;
  const check = checks.get(id) ?? loadOnce(() => verify(script, key));
  checks.set(id, check);
  return check();
}

/**
 * Throws unless the retailer has signed the script for this purpose. It will have the shopper's session in reach. One
 * without a link was handed over by another script.
 */
export async function checkScript(script: string, purpose: Purpose, link?: string): Promise<void> {
  // An empty key is for builders that don't sign. A script that may run there also answers for what it hands over.
  const isTrusted =
    codeKey() === '' ? link === undefined || isSecureAddress(link) : await isSigned(script, purpose);
  if (!isTrusted)
    throw new Error(
      `The script ${link ?? 'of another one'} is not signed as ${purpose} by the key of this app`,
    );
}

/** The same for what a document wants to run in the web page at an address. */
export const checkPageScript = (script: string, page: string): Promise<void> =>
  checkScript(script, 'web page', page);
