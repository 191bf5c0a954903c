/*
 * Runs the flow that follows a press for viewing the outfit. The products in the middle of the two
 * rows go into the ViewOutfit modal, and its result decides what comes next: the sign-in gate, or
 * both rows moving to the chosen variants and, after adding to the bag, the mini bag. A modal that
 * ends without a result changes nothing.
 */
import { useModals } from '@framework/app-shell/modals';
import type { CommerceProduct } from '@framework/commerce/records';
import { MINI_CART_SHOW_EXTENDED_DURATION } from '@src/common/constants';
import { noop } from '@src/common/views';
import type { AddedItem } from '@src/widgets/bag/MiniBagItem';
import { useMiniBag } from '@src/widgets/bag/use-mini-bag';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import type { Choice } from '@src/widgets/products/choice';
import { useSignInGate } from '@src/widgets/sign-in/use-sign-in-gate';
import type { OutfitRowState } from './use-outfit-row';
import { ViewOutfit } from './ViewOutfit';

/**
 * Title and options come from the product, image and prices from the variant, so without a variant
 * those stay undefined.
 */
const toAddedItem = ({ title, options }: CommerceProduct, variant?: Choice): AddedItem => ({
  title,
  options,
  variant,
  image: variant?.images?.[0],
  price: variant?.price,
  originalPrice: variant?.originalPrice,
});

/** Gives the way from the two chosen products to both of them in the bag or on the wishlist. */
export function useViewOutfit(top: OutfitRowState, bottom: OutfitRowState): () => void {
  const { showModal } = useModals();
  const showMiniBag = useMiniBag();
  const signInGate = useSignInGate({ joinDelay: 500 });

  return useOneAtATime(async () => {
    // Undefined when the way to more products stands in the middle; then no modal opens.
    const { chosen: topProduct } = top;
    const { chosen: bottomProduct } = bottom;
    if (!topProduct || !bottomProduct) return;
    const outfit = await showModal(ViewOutfit, { topProduct, bottomProduct }).catch(noop);
    if (!outfit) return;
    if (outfit.isNotLoggedIn) {
      await signInGate();
      return;
    }
    const { topVariant, bottomVariant } = outfit;
    // The rows move before the mini bag is awaited, and also when nothing went into the bag.
    top.moveTo(topVariant);
    bottom.moveTo(bottomVariant);
    if (outfit.addedToBag) {
      const items = [toAddedItem(topProduct, topVariant), toAddedItem(bottomProduct, bottomVariant)];
      await showMiniBag(items, { duration: MINI_CART_SHOW_EXTENDED_DURATION });
    }
  });
}
