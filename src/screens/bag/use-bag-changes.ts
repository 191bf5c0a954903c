/*
 * Changes the quantity of a bag line or removes lines, choosing the store thunk that fits and
 * running it through the shared bag attempt. It keeps no state, and getState is read at the time
 * of the change.
 */
import type { CommerceCartItem } from '@framework/commerce/records';
import { GIFT_CARD_NOTICE_DURATION } from '@src/common/constants';
import { keys, TLi18n } from '@src/i18n';
import { cartSelectors } from '@src/store/cart/selectors';
import {
  removeCartItem,
  removeCartItems,
  removeGiftCardItem,
  updateCartItemQty,
} from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useBagAttempt } from '@src/widgets/bag/use-bag-attempt';
import { showFailure } from '@src/widgets/sheets/show-failure';

export type BagChanges = ReturnType<typeof useBagChanges>;

/** What the shopper does to the lines of the bag. Each promise is over with its change, however it went. */
export function useBagChanges() {
  const { dispatch, getState } = useAppStore();
  const attempt = useBagAttempt();
  return {
    updateQty: async (line: CommerceCartItem, quantity: number) => {
      // Only raising a gift card line is held against the limit: from 1 to 2 is checked, from 2 to
      // 1 goes through even when the limit is reached.
      const isOneMoreCard = line.isGiftCertificateItem && quantity > line.quantity;
      if (isOneMoreCard && cartSelectors.giftCertificateItemLimit(getState())) {
        showFailure(TLi18n.string(keys.giftCard.warning), { duration: GIFT_CARD_NOTICE_DURATION });
        return;
      }
      await attempt(updateCartItemQty(dispatch, line.itemId, quantity));
    },
    remove: ({ itemId, isGiftCertificateItem, isPhysicalGiftCard }: CommerceCartItem) => {
      // A gift card not marked as physical has a removal of its own; a physical one leaves like
      // any other product.
      const removeLine = isGiftCertificateItem && !isPhysicalGiftCard ? removeGiftCardItem : removeCartItem;
      return attempt(removeLine(dispatch, itemId));
    },
    removeAll: (lines: readonly CommerceCartItem[]) => {
      const itemIds = lines.map(({ itemId }) => itemId);
      return attempt(removeCartItems(dispatch, itemIds));
    },
  };
}
