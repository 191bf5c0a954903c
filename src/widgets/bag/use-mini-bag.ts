import { useModals } from '@framework/app-shell/modals';
import { MINI_CART_SHOW_DURATION } from '@src/common/constants';
import { cartPaths } from '@src/common/paths';
import { concatPromos } from '@src/common/products';
import { noop } from '@src/common/views';
import { cartSelectors } from '@src/store/cart/selectors';
import { useAppStore } from '@src/store/use-app-store';
import { useOpen } from '@src/widgets/frame/use-open';
import { useOwnScreen } from '@src/widgets/frame/use-own-screen';
import { fetchDiscountTexts } from './discount-texts';
import type { AddedItem } from './MiniBagItem';
import { MiniBagSheet } from './MiniBagSheet';

interface MiniBagOptions {
  /** Of what was added. The discounts that the bag is close to follow them. */
  promotions?: string[];
  duration?: number;
}

/**
 * Gives the function that confirms what has come into the bag, and leads there if the shopper wants to see it. Who has
 * left the screen meanwhile isn't held up.
 */
export function useMiniBag() {
  const { getState } = useAppStore();
  const { showModal } = useModals();
  const open = useOpen();
  const { isLeft } = useOwnScreen();
  return async (
    items: readonly AddedItem[],
    { promotions, duration = MINI_CART_SHOW_DURATION }: MiniBagOptions = {},
  ): Promise<void> => {
    const discounts = await fetchDiscountTexts(cartSelectors.value(getState())?.id);
    if (isLeft()) return;
    const content = { items, promotions: concatPromos(promotions, discounts), duration };
    const wantsToSee = await showModal(MiniBagSheet, content).catch(noop);
    if (wantsToSee) await open(cartPaths.root);
  };
}
