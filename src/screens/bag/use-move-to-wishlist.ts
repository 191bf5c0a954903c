import type { CommerceCartItem } from '@framework/commerce/records';
import { removeCartItem, removeCartItemWithUpdatedItemId } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useBagAttempt } from '@src/widgets/bag/use-bag-attempt';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useSignInGate } from '@src/widgets/sign-in/use-sign-in-gate';
import { useWishlistChanges } from '@src/widgets/wishlist/use-wishlist-changes';
import { useWishlistConfirmation } from '@src/widgets/wishlist/use-wishlist-confirmation';

const CONFIRMATION_MS = 3000;

/** Gives the function that takes a line out of the bag once its product is on the wishlist. */
export function useMoveToWishlist(): (line: CommerceCartItem) => void {
  const { dispatch } = useAppStore();
  const attempt = useBagAttempt();
  const { add } = useWishlistChanges();
  const confirm = useWishlistConfirmation();
  const signInGate = useSignInGate({ joinDelay: 800, waitForJoin: true });

  return useOneAtATime(async ({ itemId, productId }) => {
    const entrance = await signInGate();
    if (!entrance) return;
    if (!(await whileBusy(add(productId)))) return;
    // Who has just signed in has another bag, in which the line has another id.
    const removal =
      entrance === 'was signed in'
        ? removeCartItem(dispatch, itemId)
        : removeCartItemWithUpdatedItemId(dispatch, productId);
    if (await attempt(removal)) await confirm(true, CONFIRMATION_MS);
  });
}
