import { useModals } from '@framework/app-shell/modals';
import { useNavigator } from '@framework/app-shell/router';
import type { CommerceProduct } from '@framework/commerce/records';
import { logError } from '@src/common/log-error';
import { wishlistPaths } from '@src/common/paths';
import { getSizeOptions } from '@src/common/products';
import { noop } from '@src/common/views';
import { isSignedIn } from '@src/store/account/is-signed-in';
import { useAppStore } from '@src/store/use-app-store';
import { findWishlistItem } from '@src/store/wishlist/find-item';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { addToWishlist, removeFromWishlist } from '@src/store/wishlist/thunks';
import { SizeSheet } from '@src/widgets/products/SizeSheet';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useJoin, useSignIn } from '@src/widgets/sign-in/use-sign-in';
import { useRef } from 'react';
import { WishlistConfirmation } from './WishlistConfirmation';

/** Lets the sign-in modal leave before the next thing comes. */
const SIGN_IN_PAUSE = 1000;

/**
 * Gives the press handler of the hearts, which puts a product on the wishlist or takes it off. A modal rejects when
 * the shopper closes it, which ends what the press has begun.
 */
export function useHeart(): (product: CommerceProduct) => void {
  const { dispatch, getState } = useAppStore();
  const navigator = useNavigator();
  const { showModal } = useModals();
  const signIn = useSignIn();
  const join = useJoin();

  const letIn = async () => {
    const answer = await signIn.showModal(true).catch(noop);
    if (!answer) return false;
    await new Promise((resolve) => setTimeout(resolve, SIGN_IN_PAUSE));
    if (answer.joinNowIsPressed) await join.showModal().catch(noop);
    return !answer.joinNowIsPressed;
  };

  /** The id of the product, or of a size where it has sizes. */
  const chooseId = async ({ id, options }: CommerceProduct) => {
    const sizes = getSizeOptions(options)?.values;
    if (!sizes?.length) return id;
    const size = await showModal(SizeSheet, { sizes }).catch(noop);
    // The shop writes a size without a name of its own in another way than its products' ids do.
    return size && `${id}_${size.value === 'One Sz' ? 'One_Sz' : size.value}`;
  };

  const answerPress = async (product: CommerceProduct) => {
    const listId = () => wishlistSelectors.id(getState());
    if (await isSignedIn(getState())) {
      const item = findWishlistItem(wishlistSelectors.items(getState()), product.id);
      if (item) {
        await whileBusy(removeFromWishlist(dispatch, item.id, listId()));
        return;
      }
    } else if (!(await letIn())) return;

    const id = await chooseId(product);
    const isAdded = id && (await whileBusy(addToWishlist(dispatch, id, listId())));
    const wantsToSee = isAdded && (await showModal(WishlistConfirmation).catch(noop));
    if (wantsToSee) await navigator.pushTo(`/${wishlistPaths.root}`, 'Wishlist');
  };

  const isAnswering = useRef(false);
  return (product) => {
    // Of a double tap the first counts.
    if (isAnswering.current) return;
    isAnswering.current = true;
    answerPress(product)
      .catch(logError)
      .finally(() => {
        isAnswering.current = false;
      });
  };
}
