import { isOutOfStock } from '@framework/adapters/commerce-cloud/failures';
import { keys, TLi18n } from '@src/i18n';
import { showFailure } from '@src/widgets/sheets/show-failure';

/** Tells the shopper that the bag isn't what they wanted, and why if they can do something about it. */
export const showBagFailure = (reason: unknown) =>
  showFailure(isOutOfStock(reason) ? TLi18n.string(keys.pdp.outOfStock) : undefined);
