/*
 * Keeps the customers' accounts: signing up, reading, changing and deleting them, and setting a
 * new password. An update loads the customer by the shopper's id, compares versions, folds its
 * actions through `change` and stores the outcome with `save`. Records are replaced by changed
 * copies, not edited in place. Passwords have a map of their own in `memory`, under the same id,
 * which keeps them out of the customer documents that are sent back.
 */
import type {
  BaseAddress,
  MyCustomerChangePassword,
  MyCustomerDraft,
  MyCustomerUpdate,
  MyCustomerUpdateAction,
} from '@commercetools/platform-sdk';
import { Hono } from 'hono';
import { newId } from '../../buying/ids.ts';
import { ApiError, answer, checkVersion, found } from './answers.ts';
import { memory, type StoredCustomer, unread } from './memory.ts';
import type { ApiEnv } from './tokens.ts';

/**
 * A shopper who has no account gets a 404 from here, which covers the `/me` routes that need a
 * customer.
 */
const customerOf = (shopperId: string) => found(memory.customers.get(shopperId), 'customer');

/**
 * The new id comes last and so replaces one that the client may have sent.
 */
const withId = (address: BaseAddress): BaseAddress => ({ ...address, id: newId() });

/**
 * Called once for a request, however many actions it has: two actions on version 3 give version 4,
 * which the client must send with its next change.
 */
function save(customer: StoredCustomer): StoredCustomer {
  const saved = { ...customer, version: customer.version + 1, lastModifiedAt: new Date().toISOString() };
  memory.customers.set(saved.id, saved);
  return saved;
}

/**
 * Without this check, changing or removing an unknown address would quietly leave the list as it
 * is and still raise the version.
 */
function checkAddress({ addresses }: StoredCustomer, addressId?: string) {
  if (addresses.some(({ id }) => id === addressId)) return;
  throw new ApiError(400, 'InvalidOperation', `The customer has no address '${addressId}'.`);
}

/**
 * Returns a copy and stores nothing, so when a later action of the same request throws, the
 * earlier ones are dropped with it.
 */
function change(customer: StoredCustomer, change: MyCustomerUpdateAction): StoredCustomer {
  const { addresses } = customer;
  switch (change.action) {
    case 'setFirstName':
    case 'setLastName':
    case 'setCompanyName':
    case 'setLocale':
    case 'setDateOfBirth':
    case 'changeEmail': {
      // For these actions the fields beside `action` have the names of the customer's own, so they
      // can be laid over the record as they are: `changeEmail` brings just `email`.
      const { action, ...fields } = change;
      return { ...customer, ...fields };
    }
    case 'addAddress':
      return { ...customer, addresses: [...addresses, withId(change.address)] };
    case 'changeAddress': {
      // The address keeps its id and its place in the list, and the rest of it is replaced as a
      // whole.
      checkAddress(customer, change.addressId);
      // What isn't sent again is gone.
      const changed = { ...change.address, id: change.addressId };
      return {
        ...customer,
        addresses: addresses.map((one) => (one.id === change.addressId ? changed : one)),
      };
    }
    case 'removeAddress':
      checkAddress(customer, change.addressId);
      return { ...customer, addresses: addresses.filter(({ id }) => id !== change.addressId) };
    default:
      throw new ApiError(400, 'InvalidInput', `There is no action '${change.action}'.`);
  }
}

/**
 * The password is taken out of the draft here, so that the spread below can't carry it into the
 * customer.
 */
function signUp({ password, addresses = [], ...draft }: MyCustomerDraft): StoredCustomer {
  // Emails are compared exactly as written, capitals included.
  if ([...memory.customers.values()].some(({ email }) => email === draft.email)) {
    throw new ApiError(400, 'DuplicateField', 'There is already an existing customer with this email.');
  }
  const now = new Date().toISOString();
  // Later fields win in a spread, so a draft can't bring its own id, version or dates. Its
  // addresses get new ids on the way in.
  const customer: StoredCustomer = {
    ...draft,
    ...unread,
    id: newId(),
    version: 1,
    createdAt: now,
    lastModifiedAt: now,
    addresses: addresses.map(withId),
  };
  memory.customers.set(customer.id, customer);
  memory.passwords.set(customer.id, password);
  return customer;
}

export const customersApi = new Hono<ApiEnv>()
  .get('/me', (c) => answer(c, customerOf(c.var.shopperId)))
  .post('/me', async (c) => {
    const { version, actions } = await c.req.json<MyCustomerUpdate>();
    const customer = customerOf(c.var.shopperId);
    checkVersion(customer, version);
    return answer(c, save(actions.reduce(change, customer)));
  })
  .delete('/me', (c) => {
    const customer = customerOf(c.var.shopperId);
    checkVersion(customer, c.req.query('version'));
    memory.customers.delete(customer.id);
    // The answer is the record as it was last stored, without a new version.
    return answer(c, customer);
  })
  .post('/me/signup', async (c) => answer(c, { customer: signUp(await c.req.json()) }, 201))
  .post('/me/password', async (c) => {
    const { version, currentPassword, newPassword } = await c.req.json<MyCustomerChangePassword>();
    const customer = customerOf(c.var.shopperId);
    checkVersion(customer, version);
    // The version is checked before this, so an outdated request gets the conflict even if its
    // password is wrong too.
    if (memory.passwords.get(customer.id) !== currentPassword) {
      throw new ApiError(400, 'InvalidCurrentPassword', 'The given current password does not match.');
    }
    memory.passwords.set(customer.id, newPassword);
    // The customer's record holds no password, yet it is saved so that its version rises: a
    // request prepared before the change then fails with a conflict.
    return answer(c, save(customer));
  });
