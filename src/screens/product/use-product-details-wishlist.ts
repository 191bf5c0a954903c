/*
 * Ties wishlist changes on the product page to signing in, to a busy state and to navigation.
 * Adding passes the sign-in gate first, while removing and replacing go straight to the list. The
 * press handler picks adding or removing by whether the current choice is listed, and replacing
 * ends by opening the wishlist.
 */
import { useNavigator } from '@framework/app-shell/router';
import type { CommerceProduct } from '@framework/commerce/records';
import { wishlistPaths } from '@src/common/paths';
import { findWishlistItem } from '@src/store/wishlist/find-item';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useOpen } from '@src/widgets/frame/use-open';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useSignInGate } from '@src/widgets/sign-in/use-sign-in-gate';
import { useKnownWishlist } from '@src/widgets/wishlist/use-known-wishlist';
import { useWishlistChanges } from '@src/widgets/wishlist/use-wishlist-changes';
import { useWishlistConfirmation } from '@src/widgets/wishlist/use-wishlist-confirmation';
import { useSelector } from 'react-redux';

/** A product, or one of its colours or sizes. */
type Listed = Pick<CommerceProduct, 'id'>;

/** What the product page does with the wishlist. */
export function useProductDetailsWishlist(choice: Listed) {
  const navigator = useNavigator();
  const open = useOpen();
  const signInGate = useSignInGate({ joinDelay: 500, waitForJoin: true });
  const { find, add, remove } = useWishlistChanges();
  const confirm = useWishlistConfirmation();
  useKnownWishlist();
  const isInWishlist = findWishlistItem(useSelector(wishlistSelectors.items), choice.id) !== undefined;

  // Resolves to how the shopper got through the gate, but only if the add succeeded too. The press
  // handler needs that value to decide on the confirmation.
  const addWishlistFromPDP = async ({ id }: Listed) => {
    const entrance = await signInGate();
    return entrance && (await whileBusy(add(id))) ? entrance : undefined;
  };
  // The list removes by a row's own id, which differs from the product's, hence the lookup.
  const removeWishlistFromPDP = ({ id }: Listed) => whileBusy(remove(find(id)?.id));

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
      // The confirmation follows only an add by someone the gate reports as "was signed in".
      if (isInWishlist) await removeWishlistFromPDP(choice);
      else if ((await addWishlistFromPDP(choice)) === 'was signed in') await confirm();
    }),
    /** Puts a product in the place of a row of the wishlist, whose own id is the list's and whose handle is the product's. */
    replaceInWishlist: async (row: CommerceProduct, listed: Listed) => {
      // Adding comes before removing, so an add that fails leaves the old row in its place.
      if (!(await whileBusy(add(listed.id)))) return;
      // When the row already holds the chosen product, removing it would take away the very choice
      // just made.
      if (row.handle !== listed.id) await whileBusy(remove(row.id));
      await openWishlist();
    },
  };
}
