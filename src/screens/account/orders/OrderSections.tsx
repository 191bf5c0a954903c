import type { CommerceOrder } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { addressLines } from '@src/widgets/forms/address-lines';
import { OrderReviewItem } from '@src/widgets/orders/OrderReviewItem';

const texts = keys.myOrderDetails;

function describePayment({ payments }: CommerceOrder): string[] {
  const card = payments[0]?.paymentCard;
  if (!card) return [];
  const { cardType, numberLastDigits: lastDigits } = card;
  return [TLi18n.string(texts.paymentCard, { card: cardType, lastDigits })];
}

/** Where an order went, how, and who has paid it with what. What isn't known has no section. */
export function OrderSections({ order }: { order: CommerceOrder }) {
  const { address, shippingMethod } = order.shipments?.[0] ?? {};
  const sections: [title: string, lines: string[]][] = [
    [texts.shippingDetails, addressLines(address, 'order')],
    [texts.shippingMethod, shippingMethod?.description ? [shippingMethod.description] : []],
    [texts.billingDetails, addressLines(order.billingAddress, 'order')],
    [texts.paymentMethod, describePayment(order)],
  ];
  return sections.map(
    ([title, lines]) =>
      lines.length > 0 && <OrderReviewItem key={title} title={TLi18n.string(title)} descriptions={lines} />,
  );
}
