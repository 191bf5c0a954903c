/*
 * Makes the demo customers and the orders that one of them has placed. `demoAccounts` puts
 * accounts together from `profile`, the addresses and the masked card; `demoPurchases` fills
 * baskets for the same `customer`, and `paid` prices each before it notes the payments. Both count
 * their dates back from the moment of the call, while the addresses and the card are made once,
 * when the module loads, and are shared between calls.
 */
import { colourGroups } from '../shop/products.ts';
import { type Account, newListItem, type Profile, type SavedAddress } from './account.ts';
import { addItem, newBasket } from './basket.ts';
import type { Basket } from './basket-records.ts';
import { maskCard } from './card.ts';
import { newId } from './ids.ts';
import { priceBasket } from './prices.ts';

const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 60 * 60 * 1000);

/**
 * Goes into both the first account and the baskets of `filledBasket`, so that the purchases belong
 * to a customer who exists.
 */
const customer = { customer_id: 'demoAda', customer_no: '00001001', email: 'ada@solvane.example' };

const home: SavedAddress = {
  address_id: 'Home',
  first_name: 'Ada',
  last_name: 'Marlow',
  address1: '14 Jacaranda Street',
  address2: 'Unit 3',
  city: 'New Farm',
  state_code: 'QLD',
  postal_code: '4005',
  country_code: 'AU',
  phone: '0400123456',
  preferred: true,
};

/**
 * The spread has to come first: what follows replaces the street, city, postcode and `preferred`,
 * which leaves `home` as the one preferred address.
 */
const work: SavedAddress = {
  ...home,
  address_id: 'Work',
  address1: '200 Adelaide Street',
  address2: 'Level 9',
  city: 'Brisbane City',
  postal_code: '4000',
  preferred: false,
};

/**
 * The expiry moves with the clock: loaded in 2030, the card runs until November 2032, so it
 * doesn't lapse as the demo data ages.
 */
const card = maskCard({
  card_type: 'Visa',
  holder: 'Ada Marlow',
  number: '4111111111111111',
  expiration_month: 11,
  expiration_year: new Date().getFullYear() + 2,
});

const profile = (
  names: Pick<Profile, 'customer_id' | 'customer_no' | 'email' | 'first_name' | 'last_name'>,
) => ({
  ...names,
  login: names.email,
  enabled: true,
  creation_date: daysAgo(400).toISOString(),
  last_modified: daysAgo(60).toISOString(),
  c_customer_groups: ['Everyone', 'Registered'],
});

/** One customer who has used everything, one who has only just joined, and one who loves nearly all there is. */
export function demoAccounts(): Account[] {
  // Taken once per call, so the card and both lists carry equal times. 200 days ago is later than
  // the 400 of `profile`, so nothing is saved before its account exists.
  const saved = { creation_date: daysAgo(200).toISOString(), last_modified: daysAgo(60).toISOString() };
  // The long wish list cuts to 400 colours before it takes a variant of each. `slice(0, 1)` with
  // `flatMap` lets a colour without variants drop out, where reading `variants[0].id` would throw.
  return [
    {
      password: 'Solvane!23',
      profile: {
        ...profile({ ...customer, first_name: 'Ada', last_name: 'Marlow' }),
        phone_mobile: '0400123456',
        birthday: '1990-06-14',
        c_signupToEmailList: true,
      },
      addresses: [home, work],
      payments: [
        {
          payment_instrument_id: 'demoAdaVisa',
          payment_method_id: 'CREDIT_CARD',
          payment_card: card,
          ...saved,
        },
      ],
      lists: [
        {
          id: 'demoAdaWishlist',
          type: 'wish_list',
          public: false,
          customer_product_list_items: ['LG402_SGE', 'TK205_CLY_M', 'AC804_PLM_One_Sz'].map(newListItem),
          ...saved,
        },
      ],
    },
    {
      password: 'Solvane!23',
      profile: profile({
        customer_id: 'demoNew',
        customer_no: '00001002',
        email: 'new@solvane.example',
        first_name: 'Noa',
        last_name: 'Winter',
      }),
      addresses: [],
      payments: [],
      lists: [],
    },
    {
      password: 'Solvane!23',
      profile: profile({
        customer_id: 'demoHearts',
        customer_no: '00001003',
        email: 'hearts@solvane.example',
        first_name: 'Mika',
        last_name: 'Hart',
      }),
      addresses: [],
      payments: [],
      lists: [
        {
          id: 'demoHeartsWishlist',
          type: 'wish_list',
          public: false,
          customer_product_list_items: colourGroups
            .filter(({ style }) => style.isForBench)
            .slice(0, 400)
            .flatMap(({ variants }) => variants.slice(0, 1))
            .map(({ id }) => newListItem(id)),
          ...saved,
        },
      ],
    },
  ];
}

/**
 * `reduce` hands `addItem` the basket so far and the next product, in the order given. The
 * shipment names a method that `shippingMethods` has for SVAU; with an unknown one `priceBasket`
 * would leave out the totals.
 */
const filledBasket = (...products: string[]): Basket =>
  products
    .map((product_id) => ({ product_id }))
    .reduce(addItem, {
      ...newBasket('SVAU', customer),
      shipments: [{ id: 'me', address: home, methodId: 'standard' }],
      billingAddress: home,
    });

/** What was bought some days ago. */
export interface Purchase {
  /**
   * Its payments were worked out from the price at that time and don't follow later changes to the
   * items.
   */
  basket: Basket;
  orderNumber: string;
  date: Date;
  status: string;
}

/** The payments for a basket, of which a gift card may have paid a part. */
function paid(basket: Basket, giftCard = 0): Basket {
  // From cents to dollars, as payments hold them. A basket without totals counts as 0.
  const total = (priceBasket(basket).totals?.order ?? 0) / 100;
  // The card pays what the gift card leaves: an order of 18995 cents with a gift card of 50 makes
  // 139.95. `toFixed` drops the stray digits of the subtraction. A gift card above the total would
  // make this negative.
  const byCard = {
    payment_instrument_id: newId(),
    payment_method_id: 'CREDIT_CARD',
    amount: Number((total - giftCard).toFixed(2)),
    payment_card: card,
  };
  const byGiftCard = {
    payment_instrument_id: newId(),
    payment_method_id: 'GIFT_CERTIFICATE',
    amount: giftCard,
    masked_gift_certificate_code: '************4821',
  };
  return { ...basket, payments: giftCard > 0 ? [byCard, byGiftCard] : [byCard] };
}

/**
 * Each call makes new payment ids and dates, but the order numbers stay the same.
 */
export const demoPurchases = (): Purchase[] => [
  {
    basket: paid(filledBasket('TP309_OAT_M')),
    orderNumber: 'SV00001187',
    date: daysAgo(40),
    status: 'completed',
  },
  {
    basket: paid(filledBasket('LG402_INK_S', 'SB101_SGE_S', 'AC802_WHT_One_Sz'), 50),
    orderNumber: 'SV00001234',
    date: daysAgo(5),
    status: 'new',
  },
];
