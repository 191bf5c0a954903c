/*
 * Runs the same purchase, and the same registration, against several shop platforms to show that
 * the domains behave alike on each. A test opens a data source on the sandbox, starts a store with
 * it, and follows the facades of the account, cart and product domains. Commands go out through
 * the facades, and waitFor holds each step until its result is in the state. The last two tests
 * leave the store out and check only how a search source counts its pages.
 */
import { CommercetoolsDataSource } from '@framework/adapters/commercetools';
import { projectAt } from '@framework/adapters/commercetools/in-tests';
import { AlgoliaMixin } from '@framework/adapters/services/algolia';
import { indexesAt } from '@framework/adapters/services/in-tests';
import { CartApiMixin, ShopifyDataSource } from '@framework/adapters/shopify';
import { shopAt } from '@framework/adapters/shopify/in-tests';
import type { CommerceDataSource } from '@framework/commerce';
import type { CommerceCart } from '@framework/commerce/records';
import { AddToCart } from '@framework/commerce-widgets/bag/AddToCart';
import { VariantCartItem } from '@framework/commerce-widgets/bag/VariantCartItem';
import { press } from '@platform/in-tests';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { makeAccountInstanceFacade } from './account';
import { makeCartFacade } from './cart';
import { domainsLens, follow, startDomains } from './in-tests';
import { makeProductFacade } from './product';
import { createSearchSource } from './search/commerce-source';

const domains = startDomains();

// commercetools says at each start that it keeps no guest.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

class CartApiShop extends CartApiMixin(ShopifyDataSource) {}

/**
 * Stands for the customer who pays on the checkout page of the shop: a request to its address is
 * all it takes, so the data source isn't needed.
 */
const payOnPage = ({ webviewCheckoutUrl = '' }: CommerceCart) => axios.post(webviewCheckoutUrl);

interface Platform {
  open: () => CommerceDataSource;
  pay: (bag: CommerceCart, shop: CommerceDataSource) => Promise<unknown>;
}

/**
 * The keys become part of the test names. The sources are made by functions, so domains.sandbox is
 * read when a test calls open, not when the module loads.
 */
const platforms: Record<string, Platform> = {
  Shopify: { open: () => new ShopifyDataSource(shopAt(domains.sandbox)), pay: payOnPage },
  'the cart API of Shopify': { open: () => new CartApiShop(shopAt(domains.sandbox)), pay: payOnPage },
  commercetools: {
    open: () => new CommercetoolsDataSource(projectAt(domains.sandbox)),
    // Here the order is placed through the data source itself. The shipment gets its address
    // before submitOrder, and that address comes from the saved ones, so the customer must be
    // signed in by then.
    async pay({ id }, shop) {
      const [home] = await shop.fetchSavedAddresses();
      await shop.setShipmentAddress({ cartId: id, shipmentId: 'me', addressId: home?.id });
      await shop.submitOrder(id);
    },
  },
};

/** The kit's form for a product, and what is chosen in it. */
async function openProduct(shop: CommerceDataSource) {
  const [product] = (await shop.search('ridge fitted tank')).products;
  if (!product) throw new Error('The shop has no such tank');
  // Gathers the promises that the form hands out, so addTwice can wait until the shop has answered
  // both presses.
  const requests: Promise<unknown>[] = [];
  await render(
    <AddToCart
      product={product}
      commerceDataSource={shop}
      onAddToCart={(request) => requests.push(request)}
    />,
  );
  // Both options are chosen before the button is pressed, and the line in the bag is later checked
  // for the same two values.
  await press('Sage');
  await press('M');
  return {
    productId: product.id,
    async addTwice() {
      const button = screen.getByRole('button', { name: 'Add to Cart' });
      await fireEvent.press(button);
      await fireEvent.press(button);
      await Promise.all(requests);
    },
  };
}

test.each(Object.entries(platforms))('a customer buys at %s', async (_, { open, pay }) => {
  const shop = open();
  const { store } = await domains.openStore(shop);
  // follow gives a function that is called anew at each reading, so the helpers below see the
  // current facade and not the one from the start.
  const account = follow(makeAccountInstanceFacade({ lens: domainsLens.extendWithPath('account') })(store));
  const cart = follow(makeCartFacade({ lens: domainsLens.extendWithPath('cart') })(store));
  const bag = () => cart().getCartInstance();
  const orders = () => account().getAccountOrdersInstance();
  const categories = follow(makeProductFacade({ lens: domainsLens.extendWithPath('product') })(store));
  const root = () => categories().getProductInstance()?.getCategoryData();
  // Called without an id, this adds the root category. Its record must exist before fetchCategory,
  // for otherwise root() is undefined and the command is silently skipped.
  categories().getProductInstance()?.addCategory();
  root()?.fetchCategory();
  await waitFor(() => expect(root()?.category.payload?.categories?.length).toBeGreaterThan(2));
  account().getAccountInstance().actions?.login({ email: 'ada@solvane.example', password: 'Solvane!23' });
  // The steps below need the customer: the orders are read from the account, and commercetools
  // takes the saved address from it.
  await waitFor(() => expect(account().getAccountInstance().data?.firstName).toBe('Ada'));

  const { productId, addTwice } = await openProduct(shop);
  await addTwice();
  // The form wrote to the shop directly and not through the store, so the domain must fetch the
  // cart to learn of it. Two presses make one line with quantity 2, not two lines.
  bag()?.fetchCart();
  await waitFor(() => expect(bag()?.cart.payload?.items).toMatchObject([{ quantity: 2 }]));
  // This copy is from before the third piece is added. It can still be paid with, since pay reads
  // only its id or its checkout address.
  const { payload } = bag()?.cart ?? {};
  const [line] = payload?.items ?? [];
  if (!payload || !line) throw new Error('The bag is empty');
  await render(<VariantCartItem {...line} />);
  for (const text of [/^color: Sage$/i, /^size: M$/i, '2']) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('Out of Stock')).not.toBeOnTheScreen();

  // The third piece goes through the cart domain instead of the form. The same variant joins the
  // existing line: 2 + 1 = 3.
  bag()?.addCartItem({ productId, variantId: line.variants?.[0]?.id });
  await waitFor(() => expect(bag()?.cart.payload?.items).toMatchObject([{ quantity: 3 }]));

  await pay(payload, shop);
  orders().actions?.fetchMany({ page: 0 });
  await waitFor(() => expect(orders().data).toHaveLength(3));
  // The new order is expected first in the list. The quantity of 3 checked at the end, two from
  // the form and one from the command, shows that it is this one.
  const [latest] = orders().data;
  if (!latest) throw new Error('There is no order');
  orders().actions?.fetch({ id: latest.id });
  await waitFor(() => expect(orders().status).toBe('success'));
  expect(orders().data[0]?.productItems).toMatchObject([{ title: 'Ridge Fitted Tank', quantity: 3 }]);
});

test.each(Object.entries(platforms))('who registers at %s is signed in', async (_, { open }) => {
  const shop = open();
  const { store } = await domains.openStore(shop);
  const account = follow(makeAccountInstanceFacade({ lens: domainsLens.extendWithPath('account') })(store));
  const mia = { email: 'mia@solvane.example', firstName: 'Mia', lastName: 'Field' };
  account()
    .getAccountInstance()
    .actions?.create({ ...mia, password: 'Solvane!25' });
  await waitFor(() => expect(account().getAccountInstance().data).toMatchObject(mia));
  // Asks the shop as well as the store, so a record that was merely kept in the state wouldn't
  // pass.
  expect(await shop.fetchAccount()).toMatchObject(mia);
});

test('a search at commercetools goes on behind its first page', async () => {
  const source = createSearchSource(new CommercetoolsDataSource(projectAt(domains.sandbox)));
  const readPage = async (page?: number) => {
    const { products } = await source.fetchProductResults({
      searchTerm: 'tank',
      pageData: { limit: 4, page },
    });
    return products.map(({ id }) => id);
  };
  // Pages count from 1, and no page means the first: undefined and 1 must give the same four ids,
  // and the first id of page 2 must not be among them.
  const first = await readPage();
  expect(await readPage(1)).toEqual(first);
  expect(first).not.toContain((await readPage(2))[0]);
});

test('a search in an index beside commercetools reads one page of it after the other', async () => {
  const Shop = AlgoliaMixin(CommercetoolsDataSource, indexesAt(domains.sandbox));
  const source = createSearchSource(new Shop(projectAt(domains.sandbox)));
  // Awaited one by one, so the requests are recorded in the order of the pages.
  for (const page of [1, 2, 3]) {
    await source.fetchProductResults({ searchTerm: 'tank', pageData: { limit: 4, page } });
  }
  const requests = (await domains.sandbox.requests()).filter(({ service }) => service === 'algolia');
  // The domain counts pages from 1 and Algolia from 0, so 1, 2, 3 must arrive there as 0, 1, 2.
  expect(requests.map(({ body }) => Object(body).requests[0].page)).toEqual([0, 1, 2]);
});
