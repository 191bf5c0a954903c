/*
 * Shows a filled-in checkout form, turns the posted form into an order and shows its confirmation.
 * The session gives the customer and the folder in the path gives the site, and together they find
 * the basket. The basket and the form become a complete basket with address, shipment and one
 * payment, which `placeOrder` takes. Each step ends in a redirect or a page. Without a filled
 * basket, `Checkout-Begin` looks for a fresh order before it shows an empty bag.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { changeShipment } from '../../buying/basket.ts';
import type { Address, Basket } from '../../buying/basket-records.ts';
import { maskCard } from '../../buying/card.ts';
import { newId } from '../../buying/ids.ts';
import { moneyOn } from '../../shop/sites.ts';
import { findSku, type Site, sites } from '../../shop/skus.ts';
import { basketDocument, shippingMethodsDocument } from '../shop-api/basket-document.ts';
import { memory } from '../shop-api/memory.ts';
import { openBasket } from '../shop-api/open-baskets.ts';
import { placeOrder } from '../shop-api/orders.ts';
import { customerOfSession } from '../shop-api/sessions.ts';
import { isSite } from '../shop-api/site.ts';
import { type Html, page } from './page.ts';

/** The form is filled in for everybody, so that one press places an order. */
const examples: Record<Site, Address> = {
  SVAU: { address1: '1 Wharf Street', city: 'Brisbane City', state_code: 'QLD', postal_code: '4000' },
  SVNZ: { address1: '1 Quay Street', city: 'Auckland', state_code: 'AUK', postal_code: '1010' },
  SVUS: { address1: '1 Ocean Avenue', city: 'Santa Monica', state_code: 'CA', postal_code: '90401' },
  SVCA: { address1: '1 Robson Street', city: 'Vancouver', state_code: 'BC', postal_code: 'V6B 6A1' },
};

/**
 * Takes the second part between hyphens: `Sites-SVNZ-Site` gives `SVNZ`. A folder without a known
 * site there falls back to `SVAU`.
 */
const siteOf = (c: Context): Site => {
  const [, site = ''] = c.req.param('folder')?.split('-') ?? [];
  return isSite(site) ? site : 'SVAU';
};

/** What the customer wants to buy to whom the browser is bound. */
function basketOfSession(c: Context): Basket | undefined {
  // A basket with no items and no gift certificates counts as none, so callers have a single case
  // to handle. Gift certificates alone are enough to check out.
  const basket = openBasket(siteOf(c), customerOfSession(c) ?? '');
  return basket && basket.items.length + basket.giftCertificates.length > 0 ? basket : undefined;
}

/**
 * In milliseconds, like the difference of the two times it is compared with: 600,000, or ten
 * minutes.
 */
const A_WHILE = 10 * 60_000;

/** Who presses twice, or has lost the answer, is led to the order that they have just placed. */
const findLatestOrder = (c: Context) =>
  [...memory.orders.values()].findLast(
    ({ customer_info, creation_date }) =>
      customer_info.customer_id === customerOfSession(c) && Date.now() - Date.parse(creation_date) < A_WHILE,
  );

/**
 * The text is escaped here. A price may be markup already, as the total's `output` element is, and
 * then goes in as it stands. Without an image the line has only its two spans.
 */
const line = (text: string, price: string | Html, image?: string) => html`
  <div class="line">
    ${image && html`<img src="${image}" alt="">`}
    <span>${text}</span>
    <span>${price}</span>
  </div>`;

/**
 * Amounts come from the basket's document, not from the SKU, so discounts are already in them. The
 * SKU adds only what the document is not asked for: name, colour, size and picture.
 */
function summary(basket: Basket) {
  const money = moneyOn(basket.site);
  const document = basketDocument(basket);
  return html`
    ${document.product_items.map((item) => {
      const { name, colour, size, image } = findSku(item.product_id) ?? {};
      const text = `${item.quantity} × ${name}, ${colour}, ${size}`;
      return line(text, money(item.price_after_item_discount), image);
    })}
    ${document.gift_certificate_items.map(({ amount }) => line('Digital gift card', money(amount)))}
    ${document.order_price_adjustments.map(({ item_text = '', price }) => line(item_text, money(price)))}`;
}

const field = (label: string, name: string, value = '') =>
  html`<label>${label}<input name="${name}" value="${value}"></label>`;

function checkoutForm(basket: Basket) {
  const { site, customer, shipments } = basket;
  const money = moneyOn(site);
  const account = memory.accounts.get(customer.customer_id);
  // The shipment's own address comes first, then the account's preferred one.
  const saved = shipments[0]?.address ?? account?.addresses.find(({ preferred }) => preferred);
  // The example steps in only when no address is saved at all. It does not fill single gaps in a
  // saved one, whose missing fields stay empty in the form.
  const address = saved ?? { first_name: 'Sam', last_name: 'Rivers', phone: '0400000000', ...examples[site] };
  const methods = shippingMethodsDocument(basket, 'me');
  // The same order as for the address: what the basket already has, then the default.
  const chosen = shipments[0]?.methodId ?? methods.default_shipping_method_id;
  // Works out the whole order total as it would be with this method and the address shown. Each
  // radio button carries its own result in `data-total`, so a change of method updates the total
  // in the browser without another request.
  const totalWith = (methodId?: string) =>
    money(basketDocument(changeShipment(basket, 'me', { address, methodId })).order_total);
  return html`
    <form method="post" action="Checkout-PlaceOrder">
      <h2>Your order</h2>
      ${summary(basket)}
      <h2>Delivery</h2>
      ${field('E-mail', 'email', customer.email ?? 'sam@solvane.example')}
      ${field('First name', 'first_name', address.first_name)}
      ${field('Last name', 'last_name', address.last_name)}
      ${field('Address', 'address1', address.address1)}
      ${field('Apartment or floor', 'address2', address.address2)}
      ${field('City', 'city', address.city)}
      ${field('State', 'state_code', address.state_code)}
      ${field('Postal code', 'postal_code', address.postal_code)}
      <label>Phone
        <input id="shippingPhoneNumber" name="phone" type="tel" maxlength="10" value="${address.phone}">
      </label>
      ${methods.applicable_shipping_methods.map(
        ({ id, name, description, price }) => html`
        <label>
          <input type="radio" name="method" value="${id}" ${id === chosen ? 'checked' : ''}
            data-total="${totalWith(id)}"
            onchange="this.form.total.value = this.dataset.total">
          ${name}, ${description}: ${money(price)}
        </label>`,
      )}
      <h2 id="payment">Payment</h2>
      ${field('Card number', 'card', '4111111111111111')}
      ${line('Total with delivery and tax', html`<output name="total">${totalWith(chosen)}</output>`)}
      <button>Place order</button>
    </form>`;
}

/** A basket with all that the form says, ready to become an order. */
function completed(basket: Basket, form: Record<string, string>): Basket {
  // What is left after these three are taken out becomes the address, so the input names of the
  // form must be the field names of an address. A new input that is no part of one has to be taken
  // out here too, or it ends up in the order's addresses.
  const { email, method: methodId, card = '', ...fields } = form;
  const address = { ...fields, country_code: sites[basket.site].country };
  // The shipment has to be in place before the payment is made, because the amount below is the
  // total with this method and address.
  const ready = {
    ...basket,
    customer: { ...basket.customer, email },
    billingAddress: address,
    shipments: changeShipment(basket, 'me', { address, methodId }).shipments,
  };
  // One payment covers the full total. The card passes through `maskCard` before it is stored, and
  // its expiry, December of next year, lies ahead whenever the order is placed.
  const payment = {
    payment_instrument_id: newId(),
    payment_method_id: 'CREDIT_CARD',
    amount: basketDocument(ready).order_total,
    payment_card: maskCard({
      card_type: 'Visa',
      holder: `${form.first_name} ${form.last_name}`,
      number: card,
      expiration_month: 12,
      expiration_year: new Date().getFullYear() + 1,
    }),
  };
  // Replaces payments that the basket may have had, so the amounts cannot add up to more than the
  // total.
  return { ...ready, payments: [payment] };
}

/** The checkout of the storefront, for the basket that the shopper filled in the app. */
export const checkout = new Hono()
  .basePath('/on/demandware.store/:folder/:locale')
  .get('/Checkout-Begin', (c) => {
    const basket = basketOfSession(c);
    // Looked for only when there is nothing to buy. A customer with a newly filled basket gets the
    // form, even minutes after the last order.
    const order = basket ? undefined : findLatestOrder(c);
    // The relative target keeps the folder and locale of the request, and so the site.
    if (order) return c.redirect(`Order-Confirm?ID=${order.order_no}`, 303);
    return c.html(
      basket
        ? page('Checkout', 'Checkout-Begin', checkoutForm(basket))
        : page('Your Bag', 'Cart-Show', html`<p>Your bag is empty.</p>`),
    );
  })
  .post('/Checkout-PlaceOrder', async (c) => {
    const form = Object.fromEntries(new URLSearchParams(await c.req.text()));
    const basket = basketOfSession(c);
    // A second press that finds no filled basket goes back to `Checkout-Begin`, which leads on to
    // the order just placed.
    if (!basket) return c.redirect('Checkout-Begin', 303);
    const { order_no } = placeOrder(completed(basket, form));
    return c.redirect(`Order-Confirm?ID=${order_no}`, 303);
  })
  .get('/Order-Confirm', (c) => {
    const order = memory.orders.get(c.req.query('ID') ?? '');
    // Somebody else's order gets the same answer as one that does not exist.
    if (!order || order.customer_info.customer_id !== customerOfSession(c)) return c.notFound();
    const money = moneyOn(order.site_id);
    return c.html(
      page(
        'Thank You',
        'Order-Confirm',
        html`
        <p>Your order ${order.order_no} is on its way to being packed.</p>
        <p>Total: ${money(order.order_total)}</p>`,
      ),
    );
  });
