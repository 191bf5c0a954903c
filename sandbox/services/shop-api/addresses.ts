/*
 * Lists, reads and changes the addresses of the customer's own account. Creating and patching both
 * go through save, which keeps names unique and at most one address newly marked as preferred; the
 * list is replaced by a new array on each change.
 */
import { type Context, Hono } from 'hono';
import type { SavedAddress } from '../../buying/account.ts';
import { existing } from '../../buying/refusal.ts';
import { answer, answerPage, bodyOf, refusal } from './answers.ts';
import { ownAccount } from './customers.ts';
import type { ShopEnv } from './tokens.ts';

const ownAddress = (c: Context<ShopEnv>) =>
  existing(
    ownAccount(c).addresses,
    ({ address_id }) => address_id === c.req.param('address'),
    'CustomerAddress',
  );

/** Saves an address, new or in the place of an old one. Names are unique, and one address is preferred. */
function save(c: Context<ShopEnv>, body: Partial<SavedAddress>, old?: SavedAddress) {
  const account = ownAccount(c);
  const { address_id, preferred = false, first_name, last_name } = body;
  // The old entry is left out of the comparison, so an address can be saved under the name it
  // already has. It is compared by identity, so it must be the object from the list.
  if (!address_id || account.addresses.some((one) => one !== old && one.address_id === address_id)) {
    throw refusal(400, 'InvalidAddressIdException', `An address can't be named '${address_id}'.`);
  }
  const address = { ...body, address_id, preferred, full_name: `${first_name} ${last_name}` };
  // This keeps length and order but may replace the entries with copies. That is why the old one's
  // index is sought in the account's own list.
  const others = account.addresses.map((one) => (preferred ? { ...one, preferred: false } : one));
  account.addresses = old ? others.with(account.addresses.indexOf(old), address) : [...others, address];
  return answer(c, address);
}

export const addressesApi = new Hono<ShopEnv>()
  .basePath('/customers/:customer/addresses')
  .get('/', (c) => answerPage(c, ownAccount(c).addresses))
  .post('/', async (c) => save(c, await bodyOf<SavedAddress>(c)))
  .get('/:address', (c) => answer(c, ownAddress(c)))
  .patch('/:address', async (c) => {
    const changes = await bodyOf<SavedAddress>(c);
    // Looked up after the body has arrived, so nothing is awaited between finding the entry and
    // replacing it.
    const old = ownAddress(c);
    // The merge lets a patch that brings just "preferred" keep the name, which save requires.
    return save(c, { ...old, ...changes }, old);
  })
  .delete('/:address', (c) => {
    const account = ownAccount(c);
    const address = ownAddress(c);
    account.addresses = account.addresses.filter((one) => one !== address);
    return c.body(null, 204);
  });
