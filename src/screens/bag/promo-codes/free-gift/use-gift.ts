/*
 * Joins the choice of a gift with putting it into the bag as a bonus item of its offer. The item
 * from useGiftChoice stays undefined until the choice is complete, and add depends on that to
 * either send it or stop.
 */
import type { CommerceOption, CommerceOptionValue } from '@framework/commerce/records';
import { cartSelectors } from '@src/store/cart/selectors';
import { addBonusItemToCart } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useBagAttempt } from '@src/widgets/bag/use-bag-attempt';
import { useState } from 'react';
import { useGiftChoice } from './use-gift-choice';

interface OfferedGift {
  id: string;
  /** Of the offer. */
  promoId: string;
  onComplete: () => void;
}

/** A gift, and its way into the bag. */
export function useGift({ id, promoId, onComplete }: OfferedGift) {
  const { dispatch, getState } = useAppStore();
  const attempt = useBagAttempt();
  const { item, isLoading, handleChangeOption, ...gift } = useGiftChoice(id);
  // Keeps a missing size from being marked before the shopper has tried to add; the next choice
  // resets it.
  const [isAddPressed, setAddPressed] = useState(false);
  const [isAdding, setAdding] = useState(false);

  return {
    ...gift,
    isSizeMissing: isAddPressed && !gift.size,
    isBusy: isLoading || isAdding,
    choose: (option: CommerceOption) => (value: CommerceOptionValue) => {
      setAddPressed(false);
      handleChangeOption(option)(value);
    },
    add: async () => {
      setAddPressed(true);
      const cart = cartSelectors.value(getState());
      if (!cart || !item) return;
      setAdding(true);
      // If the attempt fails, the button is freed and onComplete is not called, so the same choice
      // can be sent again.
      const isAdded = await attempt(addBonusItemToCart(dispatch, cart.id, item.id, promoId, 1));
      setAdding(false);
      if (isAdded) onComplete();
    },
  };
}
