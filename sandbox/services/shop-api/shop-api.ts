/*
 * Builds one Hono app below a path that names the site, from route groups mounted along a shared
 * chain of checks. Hono runs middleware and routes in the order of their registration, so the
 * place in the chain decides what a request must show: a known site and a client id come first,
 * and the groups mounted after `authorized` also need a token. Checks and routes refuse by
 * throwing, and the error handler turns what it knows into a response.
 */
import { type Context, Hono, type Next } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { methodOverride } from 'hono/method-override';
import { Missing, Refusal } from '../../buying/refusal.ts';
import type { Service } from '../../service.ts';
import { addressesApi } from './addresses.ts';
import { refusal } from './answers.ts';
import { basketCheckoutApi } from './basket-checkout.ts';
import { basketsApi } from './baskets.ts';
import { catalogueApi } from './catalogue.ts';
import { customersApi } from './customers.ts';
import { resetMemory } from './memory.ts';
import { ordersApi } from './orders.ts';
import { productListsApi } from './product-lists.ts';
import { savedPaymentsApi } from './saved-payments.ts';
import { sessionsApi } from './sessions.ts';
import { isSite, siteApi } from './site.ts';
import { authorized, type ShopEnv } from './tokens.ts';

/**
 * Stores the site only once it is known, so that later handlers can read `c.var.site` without
 * testing it again.
 */
async function checkClient(c: Context<ShopEnv>, next: Next) {
  const site = c.req.param('site') ?? '';
  if (!isSite(site)) throw refusal(404, 'SiteNotFoundException', `There is no site '${site}'.`);
  if (!c.req.header('x-dw-client-id')) {
    throw refusal(400, 'MissingClientIdException', 'The request has no client id.');
  }
  c.set('site', site);
  await next();
}

/** Customers see nothing but their own. */
async function checkCustomer(c: Context<ShopEnv>, next: Next) {
  // Relies on the customer id that `authorized` takes from the token, so it has to be registered
  // after it.
  if (c.req.param('customer') !== c.var.customerId) {
    throw refusal(403, 'InvalidCustomerException', "The token is not this customer's.");
  }
  await next();
}

/** What the shop itself refuses, as this platform tells it. */
const asFault = (error: Refusal) =>
  refusal(error instanceof Missing ? 404 : 400, `${error.reason}Exception`, error.message);

const app = new Hono<ShopEnv>().basePath('/s/:site/dw/shop/v20_4');
app
  .onError((error) => {
    // Translated first, because a Refusal would otherwise miss the test below and be rethrown like
    // an unexpected error.
    const known = error instanceof Refusal ? asFault(error) : error;
    if (known instanceof HTTPException) return known.getResponse();
    throw error;
  })
  .use(methodOverride({ app, header: 'x-dw-http-method-override' }))
  .use(checkClient)
  .route('/', catalogueApi)
  .route('/', sessionsApi)
  .post('/customers/password_reset', (c) => c.body(null, 204))
  .use(authorized)
  .use('/customers/:customer/*', checkCustomer)
  .route('/', customersApi)
  .route('/', addressesApi)
  .route('/', savedPaymentsApi)
  .route('/', productListsApi)
  .route('/', basketsApi)
  .route('/', basketCheckoutApi)
  .route('/', ordersApi)
  .route('/', siteApi);

/** The shop API of the retailer's commerce platform. */
export const shopApi: Service = { name: 'shop-api', paths: ['/s'], app, reset: resetMemory };
