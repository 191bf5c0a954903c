/*
 * Carries a choice of address or delivery from the payment sheet to the checkout, and brings the
 * shop's answer back to the sheet. The caller's `details` and `payment` are changed in place, so
 * later steps of the payment see the new values. It has to run before the sheet is shown, or early
 * choices go unheard.
 */
import type { PaymentSheet, SheetEvent } from '@platform/payment-sheet';
import { getShippingMethods, toShopifyAddress } from './normalizers';
import type { ShopifyAPI } from './shopify-api';
import type { WalletOrder } from './types';

/** Tells the shop what is chosen on the sheet, and the sheet what that costs. */
export function followSheet(
  sheet: PaymentSheet,
  { id, details, payment }: WalletOrder,
  api: ShopifyAPI,
  log: (name: string, value: unknown) => void,
): void {
  async function changeAddress(event: SheetEvent) {
    const address = sheet.shippingAddress;
    if (!address?.recipient) return;
    await api.checkoutShippingAddressUpdate(id, toShopifyAddress(address));
    // The answer to the change holds no rates, so the checkout is read again with them.
    const checkout = await api.getCheckout(id, true);
    if (!checkout.availableShippingRates) return;
    details.shippingOptions = getShippingMethods(checkout);
    event.updateWith?.(details);
  }

  async function changeDelivery(event: SheetEvent) {
    const option = sheet.shippingOption;
    if (!option) return;
    const checkout = await api.checkoutShippingLineUpdate(id, option);
    details.shippingOptions = getShippingMethods(checkout);
    details.total.amount.value = checkout.paymentDue;
    // This amount is sent with the token later, so it has to follow the sheet's total.
    payment.amount = checkout.paymentDue;
    event.updateWith?.(details);
  }

  const listen = (
    name: 'shippingaddresschange' | 'shippingoptionchange',
    change: (event: SheetEvent) => Promise<void>,
  ) =>
    sheet.addEventListener(name, (event) => {
      log(name, event);
      change(event).catch((error) => console.warn('The payment sheet goes without an update', error));
    });
  listen('shippingaddresschange', changeAddress);
  listen('shippingoptionchange', changeDelivery);
}
