import { logError } from '@src/common/log-error';
import { commerceDataSource } from '@src/data/shop/instances';
import { keys, TLi18n } from '@src/i18n';

/** How much more to spend for which promotions. A bag whose discounts can't be read is told without them. */
export async function fetchDiscountTexts(cartId = ''): Promise<string[]> {
  try {
    const discounts = await commerceDataSource.fetchApproachingDiscounts(cartId);
    return discounts.flatMap(({ amount, promotionMessage: promotion }) =>
      amount
        ? TLi18n.string(keys.pdp.miniCart.freeShipDiscount, { amount: TLi18n.currency(amount), promotion })
        : [],
    );
  } catch (error) {
    logError(error);
    return [];
  }
}
