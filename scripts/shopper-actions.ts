import type { Page } from 'playwright-core';
import { button } from '../journeys/hands.ts';
import { fillBag, signIn } from '../journeys/shopper.ts';

export interface Action {
  /** Leads to where the action begins. Without it the shopper comes for the first time. */
  prepare?: (page: Page) => Promise<unknown>;
  act: (page: Page) => Promise<unknown>;
  /** Whether the shopper has what they wait for. */
  isDone: (page: Page) => Promise<boolean>;
  /** How many answers in a row nobody could do without. It may take no more. */
  needed: number;
}

const text = (page: Page, content: string) => page.getByText(content, { exact: true });

const fillIn = async (page: Page, entries: Record<string, string>) => {
  for (const [name, entry] of Object.entries(entries))
    await page.getByRole('textbox', { name, exact: true }).fill(entry);
};

const isBusy = async (page: Page) => (await page.locator('[aria-busy=true]').count()) > 0;

const productPath = '/shop/product/TK201_BLK';

async function chooseSize(page: Page) {
  await page.goto(productPath);
  await button(page.getByRole('group', { name: 'Size' }), 'M').click();
}

const addition: Pick<Action, 'act' | 'isDone'> = {
  // Other products on the page have such a button, too.
  act: (page) => button(page, 'Add to Bag').last().click(),
  isDone: (page) => text(page, 'ITEM ADDED TO BAG').isVisible(),
};

const bringOnePiece = (page: Page) =>
  fillBag(page, { product_items: [{ product_id: 'TK201_BLK_S', quantity: 1 }] });

async function openBag(page: Page) {
  await bringOnePiece(page);
  await page.goto('/cart');
  await text(page, 'YOUR BAG [1]').waitFor();
}

async function openLogin(page: Page) {
  await page.goto('/account');
  await button(page, 'login').click();
  await fillIn(page, { 'Email Address': 'new@solvane.example', Password: 'Solvane!23' });
}

const logIn = (page: Page) => button(page, 'Login').last().click();

/** The account greets its customer, and no form lies over it any more. */
const isIn = async (page: Page) =>
  (await page.getByText(/^Hello, /).isVisible()) && !(await page.getByRole('dialog').isVisible());

/** Also while the sheet that confirms the change lies over the page. */
const heart = (page: Page, pressed: boolean) =>
  page
    .getByRole('button', { name: /^Wishlist: Breeze Racerback Tank/, pressed, includeHidden: true })
    .first();

/** What shoppers do most, and wait for. */
export const actions: Record<string, Action> = {
  'first visit, first picture of Home': {
    act: (page) => page.goto('/', { waitUntil: 'commit' }),
    isDone: (page) =>
      page.evaluate(() => {
        const picture = document.querySelector<HTMLImageElement>('img[src*="/images/"]');
        return picture?.complete === true && picture.naturalWidth > 0;
      }),
    needed: 6,
  },
  'product by a link': {
    act: (page) => page.goto(productPath, { waitUntil: 'commit' }),
    isDone: (page) => page.getByRole('heading', { name: 'Breeze Racerback Tank' }).isVisible(),
    needed: 4,
  },
  '"Add to Bag", first': { prepare: chooseSize, ...addition, needed: 4 },
  '"Add to Bag", further': {
    prepare: async (page) => {
      await bringOnePiece(page);
      await chooseSize(page);
    },
    ...addition,
    needed: 2,
  },
  quantity: {
    prepare: openBag,
    act: (page) => button(page, 'Increase').click(),
    isDone: async (page) => (await text(page, 'YOUR BAG [2]').isVisible()) && !(await isBusy(page)),
    needed: 1,
  },
  'Bag tab, first press': {
    prepare: (page) => page.goto('/'),
    act: (page) => page.getByRole('tab', { name: 'Bag' }).click(),
    isDone: (page) => text(page, 'Your Bag is Empty').isVisible(),
    needed: 0,
  },
  'sign-in, empty bag': { prepare: openLogin, act: logIn, isDone: isIn, needed: 4 },
  'sign-in, guest with a bag': {
    prepare: async (page) => {
      await openBag(page);
      await openLogin(page);
    },
    act: logIn,
    isDone: isIn,
    needed: 5,
  },
  registration: {
    prepare: async (page) => {
      await page.goto('/account');
      await button(page, 'Create Account').click();
      await fillIn(page, {
        'First Name': 'Kim',
        'Last Name': 'Lee',
        'Email Address': 'kim@mail.example',
        Password: 'Another!5',
        'Confirm Password': 'Another!5',
      });
    },
    act: (page) => button(page, 'Create Account').last().click(),
    isDone: isIn,
    needed: 5,
  },
  'sign-out': {
    prepare: async (page) => {
      await signIn(page);
      await page.goto('/account/details');
      await page.getByRole('tab', { name: 'Account Details' }).click();
      await text(page, 'Ada Marlow').waitFor();
    },
    act: (page) => button(page, 'Log Out').click(),
    isDone: (page) => button(page, 'login').isVisible(),
    needed: 1,
  },
  heart: {
    prepare: async (page) => {
      await signIn(page);
      await page.goto('/shop/pindex/clothing-tanks');
      await heart(page, false).click();
      await button(page, 'M').waitFor();
    },
    act: (page) => button(page, 'M').click(),
    isDone: (page) => heart(page, true).isVisible(),
    needed: 1,
  },
  checkout: {
    prepare: openBag,
    act: (page) => button(page, 'PROCEED TO CHECKOUT').click(),
    isDone: (page) =>
      page.evaluate(() => {
        const storefront = document.querySelector('iframe')?.contentDocument;
        return Boolean(storefront?.querySelector('button'));
      }),
    needed: 2,
  },
};
