import { useNavigator } from '@framework/app-shell/router';
import type { CommerceProduct } from '@framework/commerce/records';
import { wishlistPaths } from '@src/common/paths';
import type { AppStoreState } from '@src/store/reducers';
import { useAppStore } from '@src/store/use-app-store';
import { findWishlistItem } from '@src/store/wishlist/find-item';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { addToWishlist, removeFromWishlist } from '@src/store/wishlist/thunks';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useOpen } from '@src/widgets/frame/use-open';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useSignInGate } from '@src/widgets/sign-in/use-sign-in-gate';
import { useKnownWishlist } from '@src/widgets/wishlist/use-known-wishlist';
import { useWishlistConfirmation } from '@src/widgets/wishlist/use-wishlist-confirmation';
import { useSelector } from 'react-redux';

/** A product, or one of its colours or sizes. */
type Listed = Pick<CommerceProduct, 'id'>;

const find = (state: AppStoreState, { id }: Listed) => findWishlistItem(wishlistSelectors.items(state), id);

/** What the product page does with the wishlist. */
export function useProductDetailsWishlist(choice: Listed) {
  const { dispatch, getState } = useAppStore();
  const navigator = useNavigator();
  const open = useOpen();
  const signInGate = useSignInGate({ joinDelay: 500 });
  const confirm = useWishlistConfirmation();
  useKnownWishlist();
  const isInWishlist = useSelector((state: AppStoreState) => find(state, choice) !== undefined);

  const add = ({ id }: Listed) => addToWishlist(dispatch, id, wishlistSelectors.id(getState()));
  const remove = (itemId?: string) => removeFromWishlist(dispatch, itemId, wishlistSelectors.id(getState()));
  const finish = async (change: Promise<boolean>) => {
    const isDone = await whileBusy(change);
    if (!isDone) showFailure();
    return isDone;
  };

  const addWishlistFromPDP = async (listed: Listed) => {
    const entrance = await signInGate();
    // Nobody waits for an account to be made, and its maker sees nothing of this.
    if (entrance === 'joins') void add(listed);
    else if (entrance && (await finish(add(listed)))) return entrance;
    return undefined;
  };
  const removeWishlistFromPDP = (listed: Listed) => finish(remove(find(getState(), listed)?.id));

  const openWishlist = async () => {
    await navigator.popToRoot();
    await open(wishlistPaths.root);
  };

  return {
    isInWishlist,
    addWishlistFromPDP,
    removeWishlistFromPDP,
    openWishlist,
    handleProductWishlistPress: useOneAtATime(async () => {
      if (isInWishlist) await removeWishlistFromPDP(choice);
      else if ((await addWishlistFromPDP(choice)) === 'was signed in') await confirm();
    }),
    /** Puts a product in the place of a row of the wishlist, whose own id is the list's and whose handle is the product's. */
    replaceInWishlist: async (row: CommerceProduct, listed: Listed) => {
      if (!(await finish(add(listed)))) return;
      if (row.handle !== listed.id) await finish(remove(row.id));
      await openWishlist();
    },
  };
}
