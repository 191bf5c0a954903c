import { createHash, createPrivateKey, createPublicKey, sign as signBytes } from 'node:crypto';

/** What stands before the key itself in the form that keys are exchanged in. */
const keyForm = Buffer.from('302e020100300506032b657004220420', 'hex');

const keyOf = (owner: string) =>
  createPrivateKey({
    key: Buffer.concat([keyForm, createHash('sha256').update(owner).digest()]),
    format: 'der',
    type: 'pkcs8',
  });

/** What apps check the signatures of an owner by. */
export const publicKeyOf = (owner: string): string =>
  createPublicKey(keyOf(owner)).export({ format: 'der', type: 'spki' }).subarray(-32).toString('hex');

/**
 * A script with the lines that apps look for before they run it: what it is for, and the signature of all above. Only the
 * retailer's own key opens that door.
 */
export function sign(script: string, purpose: string, owner = 'solvane'): string {
  const signed = `${script}\n//# for=${purpose}`;
  return `${signed}\n//# signature=${signBytes(null, Buffer.from(signed), keyOf(owner)).toString('hex')}`;
}
