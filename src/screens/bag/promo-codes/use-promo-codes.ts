/*
 * Applies and removes promo codes, and lets a code with a gift stay only if the gift is taken. The
 * cart that comes back from applying a code goes to offerGift, which opens the chooser if there
 * are gifts and removes the coupon if it is closed. Both that path and clear go through remove,
 * which keeps isRemoving set while it waits.
 */
import type { CommerceCart, CommercePromo } from '@framework/commerce/records';
import { cartSelectors, getGiftItemsFromCart, getPromoIdFromCart } from '@src/store/cart/selectors';
import { applyPromo, removePromo } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useBagAttempt } from '@src/widgets/bag/use-bag-attempt';
import { useState } from 'react';
import { usePromoItemChooser } from './free-gift/use-promo-item-chooser';
import { tellRemovedGift } from './tell-removed-gift';

/** How promo codes come into the bag and leave it. */
export function usePromoCodes() {
  const { dispatch, getState } = useAppStore();
  const attempt = useBagAttempt();
  const giftChooser = usePromoItemChooser();
  const [isRemoving, setRemoving] = useState(false);
  const [declinedCode, setDeclinedCode] = useState('');

  const remove = async (couponId: string) => {
    setRemoving(true);
    const isRemoved = await attempt(removePromo(dispatch, couponId));
    setRemoving(false);
    return isRemoved;
  };

  /** A code whose gift the shopper doesn't want leaves the bag again. */
  const offerGift = async (cart: CommerceCart, code: string) => {
    const giftItems = getGiftItemsFromCart(cart);
    const couponId = getPromoIdFromCart(cart, code);
    // A cart without gifts is settled at once and opens no modal.
    const isSettled = !giftItems || (await giftChooser.showModal({ giftItems }));
    if (isSettled || !couponId) return;
    setDeclinedCode(code);
    await remove(couponId);
  };

  return {
    isRemoving,
    /** Waits in the form for another try. */
    declinedCode,
    apply: async (code: string) => {
      setDeclinedCode('');
      // A rejection is not caught here: it goes on to the caller, and no gift is offered.
      const cart = await applyPromo(dispatch, code);
      await offerGift(cart, code);
    },
    clear: async ({ id }: CommercePromo) => {
      setDeclinedCode('');
      // Read before the removal, since the title is needed afterwards. With gifts a and b before
      // and only b after, a is the one announced; a failed removal announces nothing.
      const gifts = cartSelectors.promoGiftCartItems(getState());
      if (!(await remove(id))) return;
      const left = cartSelectors.promoGiftCartItems(getState());
      const gone = gifts.find(({ itemId }) => !left.some((gift) => gift.itemId === itemId));
      if (gone?.title) tellRemovedGift(gone.title);
    },
  };
}
