/**
 * A shopper does this and that in two windows of one device, while the network does its worst. What the app tells to
 * have worked is in the bag, once; what it tells to have failed isn't, unless the line was down: then the same press
 * counts once. A sequence can be played again by its number: `FIRST=172 SEQUENCES=1 npx jest two-windows`.
 */
import { readToken, writeToken } from '@framework/adapters/commerce-cloud/session-storage';
import type { CommerceCart, CommerceCartItem } from '@framework/commerce/records';
import type { Fault } from '@sandbox/faults';
import { startSandbox } from '@sandbox/in-tests';
import type { DataSource } from './data-source';
import { startDevice } from './in-tests';

const { FIRST = '1', SEQUENCES = '8' } = process.env;
const LENGTH = 12;

const sandbox = startSandbox();
const { openApp, signIn, signOut } = startDevice(sandbox);

beforeEach(() => {
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.spyOn(console, 'log').mockReturnValue();
});

/** How many there are of each thing. */
type Bag = Record<string, number>;

/** What the shopper means to have. */
interface Shopper {
  isSignedIn: boolean;
  guest: Bag;
  customer: Bag;
}

const bagOf = ({ isSignedIn, guest, customer }: Shopper) => (isSignedIn ? customer : guest);

type Press = (window: DataSource) => Promise<unknown>;

interface Step {
  /** Gives what may be pressed again when it has failed. */
  choose: (shopper: Shopper) => Press;
  mean?: (shopper: Shopper) => void;
}

const COUPON = 'WELCOME15';
const CARD = 'DIGGC_GLD_50';

/** Changes the number of a thing in the bag. */
const count = (thing: string, change: (count: number) => number) => (shopper: Shopper) => {
  const bag = bagOf(shopper);
  bag[thing] = Math.max(change(bag[thing] ?? 0), 0);
};

/** Does something with a line of the bag, if it has one of this product. Pressed again, it is the same line. */
function pressOnLine(product: string, act: (window: DataSource, line: CommerceCartItem) => unknown): Press {
  let line: CommerceCartItem | undefined;
  return async (window) => {
    line ??= (await window.fetchCart()).items.find(({ productId }) => productId === product);
    await (line && act(window, line));
  };
}

const stepsWith = (product: string): Record<string, Step> => ({
  [`add ${product}`]: {
    choose: () => (window) => window.addToCart(product),
    mean: count(product, (has) => has + 1),
  },
  [`add 2 ${product}`]: {
    choose: () => (window) => window.addToCart(product, 2),
    mean: count(product, (has) => has + 2),
  },
  [`have 2 ${product}`]: {
    choose: () => pressOnLine(product, (window, { itemId }) => window.updateCartItemQty(itemId, 2)),
    mean: count(product, (has) => has && 2),
  },
  [`remove ${product}`]: {
    choose: () => pressOnLine(product, (window, { itemId }) => window.removeCartItem(itemId)),
    mean: count(product, () => 0),
  },
});

const steps: Record<string, Step> = {
  ...stepsWith('LG402_INK_S'),
  ...stepsWith('TK205_CLY_M'),
  'add a gift card': {
    choose: () => (window) =>
      window.setGiftCardItem({ c_pid: CARD, amount: 50, recipient_email: 'kim@mail.example' }, 'post'),
    mean: count(CARD, (has) => has + 1),
  },
  'remove a gift card': {
    choose: () =>
      pressOnLine(CARD, (window, { itemId }) =>
        window.setGiftCardItem({ amount: 50, gift_certificate_item_id: itemId }, 'delete'),
      ),
    mean: count(CARD, (has) => has - 1),
  },
  'use or drop the coupon': {
    choose: (shopper) =>
      bagOf(shopper)[COUPON]
        ? async (window) => {
            const [promo] = (await window.fetchCart()).promos ?? [];
            await (promo && window.removePromo(promo.id));
          }
        : (window) => window.applyPromo(COUPON),
    mean: count(COUPON, (has) => 1 - has),
  },
  'sign in or out': {
    choose: ({ isSignedIn }) => (isSignedIn ? signOut : signIn),
    mean(shopper) {
      const { guest } = shopper;
      shopper.isSignedIn = !shopper.isSignedIn;
      shopper.guest = {};
      if (!shopper.isSignedIn) return;
      for (const [thing, more] of Object.entries(guest)) {
        count(thing, (has) => (thing === COUPON ? Math.max(has, more) : has + more))(shopper);
      }
    },
  },
  'come back when the session has ended': {
    choose: () => async () => {
      const session = await readToken();
      if (session) await writeToken({ ...session, expiresAt: new Date(Date.now() - 1000) });
    },
  },
};

/** An answer is lost, and the line with it. */
const outage: Partial<Fault> = { drop: 'answer', outage: true };

const page = '<html>Blocked by the firewall</html>';

const faults: Partial<Fault>[] = [
  { twice: true },
  { thrice: true },
  { drop: 'request' },
  { drop: 'answer' },
  { delay: 50 },
  ...[400, 403, 404, 503].map((status) => ({ status, body: page })),
];

/** Draws from lists, for the same number always the same. */
function drawer(seed: number) {
  let state = seed;
  return <One>(list: readonly One[]): One => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return list[((mixed ^ (mixed >>> 14)) >>> 0) % list.length] as One;
  };
}

function contentsOf({ items, promos = [] }: CommerceCart): Bag {
  const bag: Bag = promos.length ? { [COUPON]: 1 } : {};
  for (const { productId, quantity } of items) bag[productId] = (bag[productId] ?? 0) + quantity;
  return bag;
}

const numbers = Array.from({ length: Number(SEQUENCES) }, (_, index) => Number(FIRST) + index);

test.each(numbers)('both windows end with the bag that the shopper means: sequence %i', async (number) => {
  const draw = drawer(number);
  const windows = [openApp(), openApp()];
  const meant: Shopper = { isSignedIn: false, guest: {}, customer: {} };
  const story: unknown[] = [];
  let fault: Partial<Fault> | undefined;
  const take = async (window: DataSource, name: string) => {
    const { choose, mean } = steps[name] as Step;
    const press = choose(meant);
    try {
      await press(window);
    } catch (failure) {
      story.push([windows.indexOf(window), name, String(failure)]);
      if (!fault?.outage) return;
      // Nobody can know what has come of it: the shopper presses the same again once there is a line.
      await sandbox.clearFaults();
      await press(window);
    }
    mean?.(meant);
    story.push([windows.indexOf(window), name]);
  };

  for (let length = 0; length < LENGTH; length += 1) {
    const match = draw(['.', '^(POST|PATCH|DELETE)', '^(POST|PATCH|DELETE) .*/baskets']);
    fault = draw([undefined, undefined, outage, { ...draw(faults), times: draw([1, 2]) }]);
    if (fault) {
      story.push({ ...fault, match });
      await sandbox.fault({ ...fault, match });
    }
    if (!fault?.outage && draw([true, false, false, false])) {
      // Both at once.
      const adds = Object.keys(steps).filter((name) => name.startsWith('add'));
      await Promise.all(windows.map((window) => take(window, draw(adds))));
    } else {
      await take(draw(windows), draw(Object.keys(steps)));
    }
    await sandbox.clearFaults();
    if (draw([true, ...Array(7).fill(false)])) windows[draw([0, 1])] = openApp();
  }

  const bag = Object.fromEntries(Object.entries(bagOf(meant)).filter(([, has]) => has > 0));
  for (const window of windows) {
    expect({ story, bag: contentsOf(await window.fetchCart()) }).toEqual({ story, bag });
  }
});
