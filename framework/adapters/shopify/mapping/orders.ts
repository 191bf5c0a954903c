/*
 * Maps orders, their payments and the shop's ways to pay to the app's records. An order doesn't
 * hold its payment: that is passed in separately, and the billing address, the card and, failing a
 * given name, the customer's name are taken from it. Parcels are worked out from the tracking
 * entries of the fulfilments.
 */
import type {
  OrderFragment,
  PaymentFragment,
  PaymentSettingsQuery,
} from '@framework/adapters/shopify/storefront/generated/types';
import type {
  CommerceApplicablePayment,
  CommerceOrder,
  CommercePayment,
  CommercePaymentCard,
  CommerceShipment,
} from '@framework/commerce/records';
import { customerAddress } from './customers';
import { orderItem } from './lines';
import { makeCurrency } from './prices';
import { nodesOf } from './products';

type Named = { firstName?: string | null; lastName?: string | null };

/**
 * The space stays even if one name is missing: 'Ann' without a last name gives 'Ann ', and no
 * names at all give a single space.
 */
export const wholeName = ({ firstName, lastName }: Named) => `${firstName ?? ''} ${lastName ?? ''}`;

export function paymentCard(
  card: PaymentFragment['creditCard'] | undefined,
): CommercePaymentCard | undefined {
  // `== null` matches both null and undefined, so this also covers a missing card. A card without
  // its expiry is left out as a whole, since the record needs month and year.
  if (card?.expiryMonth == null || card.expiryYear == null) return undefined;
  return {
    cardType: card.brand || undefined,
    expirationMonth: card.expiryMonth,
    expirationYear: card.expiryYear,
    holder: wholeName(card),
    numberLastDigits: card.lastDigits || undefined,
    maskedNumber: card.maskedNumber || undefined,
  };
}

export const payment = ({ id, amountV2, creditCard }: PaymentFragment): CommercePayment => ({
  amount: makeCurrency(amountV2),
  id,
  paymentCard: paymentCard(creditCard),
});

/** The parcels of an order: each number that can be followed is one. */
function shipmentsOf({ shippingAddress, successfulFulfillments }: OrderFragment) {
  // A shipment needs an address, so if the order's is incomplete, the list is empty even when
  // parcels are on their way. Without any fulfilments from the shop the result is undefined
  // instead.
  const address = customerAddress(shippingAddress);
  // Two fulfilments with two and one tracking entries give three shipments. The id is the tracking
  // number, else its link, else the two positions: the second entry of the first fulfilment
  // becomes '0-1'.
  return successfulFulfillments?.flatMap(({ trackingInfo, trackingCompany }, index) =>
    trackingInfo.flatMap(({ number, url }, place): CommerceShipment[] =>
      address
        ? [
            {
              address,
              id: number ?? url ?? `${index}-${place}`,
              gift: false,
              shippingMethod: {
                externalShippingMethod: number ?? undefined,
                id: number ?? '',
                name: trackingCompany ?? '',
              },
            },
          ]
        : [],
    ),
  );
}

/**
 * Without `paid`, as for an order that is only looked up, there is no billing address and
 * `payments` is empty. A given `customerName` wins over the name on the card. The fulfilment
 * status fills both `status` and `confirmationStatus`, whereas `paymentStatus` comes from the
 * financial one.
 */
export const order = (
  document: OrderFragment,
  paid?: PaymentFragment | null,
  customerName?: string,
): CommerceOrder => ({
  id: document.id,
  billingAddress: customerAddress(paid?.billingAddress),
  confirmationStatus: document.fulfillmentStatus,
  creationDate: new Date(document.processedAt),
  currency: document.currencyCode,
  customerName: customerName ?? (paid?.creditCard ? wholeName(paid.creditCard) : undefined),
  orderId: String(document.orderNumber),
  orderTax: makeCurrency(document.totalTaxV2),
  orderToken: document.id,
  orderTotal: makeCurrency(document.totalPriceV2),
  payments: paid ? [payment(paid)] : [],
  paymentStatus: document.financialStatus ?? undefined,
  productItems: document.lineItems ? nodesOf(document.lineItems).map(orderItem) : [],
  status: document.fulfillmentStatus,
  shipments: shipmentsOf(document),
});

/** A card goes through the shop's vault, which is the first way to pay. */
export const paymentSettings = ({
  shop: {
    paymentSettings: { acceptedCardBrands, supportedDigitalWallets },
  },
}: PaymentSettingsQuery): CommerceApplicablePayment[] => [
  {
    id: 'VAULT',
    name: 'Credit Card',
    cards: acceptedCardBrands.map((brand) => ({ cardType: brand, name: brand })),
  },
  ...supportedDigitalWallets.map((wallet) => ({ id: wallet, name: wallet })),
];
