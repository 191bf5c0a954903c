import { useAnswer } from '@framework/use-answer';
import { logError } from '@src/common/log-error';
import { commerceDataSource } from '@src/data/shop/instances';
import { DeliveryOption } from '@src/store/cart/delivery-option';

/** How the shop can deliver a bag to the shopper; nothing until it has told. */
export const useShippingMethods = (cartId: string | undefined) =>
  useAnswer(
    () => (cartId ? commerceDataSource.fetchShippingMethods(cartId, DeliveryOption.Home) : undefined),
    [cartId],
    logError,
  ).value;
