/*
 * Runs the backends against the sandbox with pieces that a host app would bring: a storage, an
 * HTTP client, a bare shop class or the settings of an integration. One table takes each pairing
 * through the same visit, from a guest's bag over sign-in to sign-out. The rows hold functions, so
 * a shop is opened only inside its test. The remaining tests put search and categories over a
 * minimal shop and build data sources from settings.
 */
import type { CommerceDataSource, Constructor } from '@framework/commerce';
import { DownloadManager } from '@framework/downloads/download-manager';
import { TLNetwork } from '@framework/network';
import { startSandbox } from '@sandbox/in-tests';
import axios from 'axios';
import { CommercetoolsDataSource } from './commercetools';
import { projectAt } from './commercetools/in-tests';
import type { HttpClient } from './http-client';
import { AlgoliaMixin } from './services/algolia';
import { indexesAt } from './services/in-tests';
import { CartApiMixin, ShopifyDataSource } from './shopify';
import { shopAt } from './shopify/in-tests';
import type { CustomerToken } from './shopify/mapping/customers';

// What another retailer's app hands to a backend, each piece with as little as it has to do.

const sandbox = startSandbox();

// The addresses of some services are read when their modules load.
beforeAll(() => {
  // Service modules that read this are imported inside the tests below. An import at the top would
  // run before this line.
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
});

// The token storage of commercetools warns at each read and write, which would flood the output.
// With void the hook returns nothing, as Jest accepts only that or a promise.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * Remembers the token and the bag's id in memory, behind promises because the caller awaits a
 * storage.
 */
class Storage {
  private token?: CustomerToken;
  private cartId?: string;

  async getToken() {
    return this.token;
  }
  async setToken(token: CustomerToken) {
    this.token = token;
  }
  async deleteToken() {
    this.token = undefined;
  }
  async getCartId() {
    return this.cartId;
  }
  async setCartId(id: string) {
    this.cartId = id;
  }
  async deleteCartId() {
    this.cartId = undefined;
  }
}

const accessToken = { 'x-shopify-storefront-access-token': 'test' };

/** Sends a text to a whole address, and gives bytes, whatever the status. */
class Client implements HttpClient {
  /**
   * These are spread over the headers of a request and replace those of the same name. That works
   * because both sides write names in lower case.
   */
  constructor(private readonly headers: Record<string, string> = {}) {}

  async request({ url, method, headers, data }: Parameters<HttpClient['request']>[0]) {
    const { status, data: bytes } = await axios.request<ArrayBuffer>({
      url,
      method,
      headers: { ...headers, ...this.headers },
      data,
      transformRequest: [],
      responseType: 'arraybuffer',
      // No status rejects here, so a refusal comes back as an ordinary answer and toNetwork
      // decides whether it is an error.
      validateStatus: () => true,
    });
    return { status, data: bytes };
  }
}

/**
 * A function, so that every shop opened has a storage of its own and no bag or token passes from
 * one row to the next.
 */
const withStorage = () => ({ ...shopAt(sandbox), persistentStorage: new Storage() });

// The two kinds of client take different ways through toNetwork. Client gives bytes, which are
// decoded there, and resolves for any status. A plain axios instance gives data it has already
// parsed and rejects for a refused status, so the answer is taken from the error.
test.each<[piece: string, open: () => CommerceDataSource]>([
  ['a storage, Shopify', () => new ShopifyDataSource(withStorage())],
  ['a storage, the cart API of Shopify', () => new (CartApiMixin(ShopifyDataSource))(withStorage())],
  [
    'a client, Shopify',
    () => new ShopifyDataSource({ ...shopAt(sandbox), networkClient: new Client(accessToken) }),
  ],
  [
    'a client, commercetools',
    () => new CommercetoolsDataSource({ ...projectAt(sandbox), client: new Client() }),
  ],
  [
    'a client that fails with what is refused, commercetools',
    () => new CommercetoolsDataSource({ ...projectAt(sandbox), client: axios.create() }),
  ],
])('with %s sells to a customer who comes and goes', async (_, open) => {
  const shop = open();
  const [product] = (await shop.search('bottle')).products;
  // Used once as a guest and once as a customer. Without a variant the id is '', so a failed
  // search shows at the shop's answer.
  const add = () => shop.addToCart(product?.variants?.[0]?.id ?? '', 1, product);
  expect(await add()).toMatchObject({ items: [{ quantity: 1 }] });
  await shop.login('ada@solvane.example', 'Solvane!23');
  await add();
  // An expected array also fixes the length: after both additions the customer's bag has exactly
  // one line, with this product's title.
  expect(await shop.fetchCart()).toMatchObject({ items: [{ title: product?.title }] });
  expect(await shop.logout()).toBe(true);
  // The bag of the customer must not stay with the guest who follows.
  expect(await shop.fetchCart()).toMatchObject({ items: [] });
});

/** A shop's class without hooks. */
const Shop = class {
  /**
   * Has fetchProducts but no middleware, so the mixins must manage without hooks. A product is its
   * id and nothing more.
   */
  fetchProducts = async (ids: string[]) => ids.map((id) => ({ id }));
} as Constructor as Constructor<CommerceDataSource>;

test('a shop without hooks is searched by an index, and has the categories that editors publish', async () => {
  const { CmsCategoriesMixin } = await import('./services/cms-categories');
  const Searched = AlgoliaMixin(Shop, indexesAt(sandbox));
  expect((await new Searched().search('bottle')).products).not.toEqual([]);
  const Published = CmsCategoriesMixin(Shop, { cmsPropertyId: '1' });
  expect((await new Published().fetchCategory()).categories).not.toEqual([]);
});

test('an integration that lacks a setting is left out alone', async () => {
  // Turns plain settings into the list of option and value pairs in which the service tells them.
  const integration = (id: number, settings: object) => ({
    id,
    integration: { value: 'shopify' },
    integration_setting_values: Object.entries(settings).map(([name, value]) => ({
      integration_setting_option: { value: name },
      value,
    })),
  });
  // The first has a token and no other setting, the second all that the sandbox shop needs. Only
  // '2' may become a source, and the first must not make the whole call fail.
  const body = [integration(1, { storefrontAccessToken: 'test' }), integration(2, shopAt(sandbox))];
  await sandbox.fault({ match: '/integrations', status: 200, body });
  const { AppBuilderService } = await import('@framework/builder/service/app-builder-service');
  const { getDataSources } = await import('@framework/builder/sources/get-data-sources');
  const downloads = new DownloadManager(new TLNetwork({ baseURL: sandbox.url }));
  const sources = await getDataSources(new AppBuilderService(downloads, { appId: '1' }, () => ({})));
  expect(Object.keys(sources)).toEqual(['2', 'tesselBuilder']);
});
