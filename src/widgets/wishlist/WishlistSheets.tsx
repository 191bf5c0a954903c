import { isGuestWithToken } from '@framework/adapters/commerce-cloud/session-manager';
import { useDispatch } from '@framework/app-shell';
import { useNavigator } from '@framework/app-shell/router';
import type { CommerceOptionValue, CommerceProduct } from '@framework/commerce/records';
import { logError } from '@src/common/log-error';
import { wishlistPaths } from '@src/common/paths';
import { getSizeOptions } from '@src/common/products';
import { noop } from '@src/common/views';
import { commerceDataSource } from '@src/data/shop/instances';
import { accountSelectors } from '@src/store/account/selectors';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { fetchWishlistData } from '@src/store/wishlist/thunks';
import { SizeSelectorModal } from '@src/widgets/products/SizeSelectorModal';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useHalfModal } from '@src/widgets/sheets/use-half-modal';
import { useJoin, useSignIn } from '@src/widgets/sign-in/use-sign-in';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { MiniWishListModal } from './MiniWishListModal';
import { useWishlist } from './use-wishlist';

/** Lets the sign-in modal leave before the next thing comes. */
const SIGN_IN_PAUSE = 1000;
const CONFIRMATION_DURATION = 2000;

const sizesOf = ({ options }: CommerceProduct) => getSizeOptions(options)?.values;

/** The shop writes a size without a name of its own in another way than its products' ids do. */
const toWishlistId = ({ id }: CommerceProduct, { value }: CommerceOptionValue) =>
  `${id}_${value === 'One Sz' ? 'One_Sz' : value}`;

/** The store hears of a customer only some time after the app has started, while the session knows at once. */
async function isSignedIn(isLoggedIn: boolean): Promise<boolean> {
  if (isLoggedIn) return true;
  const session = await commerceDataSource.sessionManager.get().catch(noop);
  return !isGuestWithToken(session || undefined);
}

export interface WishlistSheetsHandle {
  /** Puts the product on the wishlist, or takes it off. */
  pressHeart: (product: CommerceProduct) => Promise<void>;
}

/**
 * All that a press on a product's heart may ask of the shopper or tell them. The listing beside it isn't drawn anew for
 * any of this.
 */
export function WishlistSheets({ ref }: { ref: Ref<WishlistSheetsHandle> }) {
  const dispatch = useDispatch();
  const navigator = useNavigator();
  const signIn = useSignIn();
  const join = useJoin();
  const isLoggedIn = useSelector(accountSelectors.isLoggedIn);
  const isKnown = useSelector(wishlistSelectors.wishlist) !== undefined;
  const { isWishlistLoading, getWishlistItem, handleAddToWishlist, handleRemoveToWishlist } = useWishlist();
  const [product, setProduct] = useState<CommerceProduct>();
  const sizeSheet = useHalfModal();
  const { isOpen: isConfirmed, open: confirm, close: closeConfirmation } = useHalfModal();

  useEffect(() => {
    if (isKnown) return;
    void isSignedIn(isLoggedIn).then((isCustomer) => isCustomer && fetchWishlistData(dispatch));
  }, [isLoggedIn, isKnown, dispatch]);

  useEffect(() => {
    if (!isConfirmed) return;
    const timer = setTimeout(closeConfirmation, CONFIRMATION_DURATION);
    return () => clearTimeout(timer);
  }, [isConfirmed, closeConfirmation]);

  const add = async (productId: string) => {
    if (await handleAddToWishlist(productId)) confirm();
  };

  const chooseSize = async (wanted: CommerceProduct) => {
    if (!sizesOf(wanted)?.length) {
      await add(wanted.id);
      return;
    }
    setProduct(wanted);
    sizeSheet.open();
  };

  const answerPress = async (wanted: CommerceProduct) => {
    if (await isSignedIn(isLoggedIn)) {
      const item = getWishlistItem(wanted.id);
      await (item ? handleRemoveToWishlist(item.id) : chooseSize(wanted));
      return;
    }
    const answer = await signIn.showModal(true).catch(noop);
    if (!answer) return;
    setTimeout(() => {
      const next = answer.joinNowIsPressed ? join.showModal() : chooseSize(wanted);
      next.catch(noop);
    }, SIGN_IN_PAUSE);
  };
  const isAnswering = useRef(false);
  const pressHeart = async (wanted: CommerceProduct) => {
    // Of a double tap the first counts.
    if (isAnswering.current) return;
    isAnswering.current = true;
    await answerPress(wanted).finally(() => {
      isAnswering.current = false;
    });
  };
  useImperativeHandle(ref, () => ({ pressHeart }));

  return (
    <>
      <SuspenseView loading={isWishlistLoading && isKnown} />
      <SizeSelectorModal
        visible={sizeSheet.isOpen}
        sizes={(product && sizesOf(product)) ?? []}
        onClose={sizeSheet.close}
        onSelectSize={(size) => {
          sizeSheet.close();
          if (product) void add(toWishlistId(product, size));
        }}
      />
      <MiniWishListModal
        isInWishlist
        visible={isConfirmed}
        handleCloseModal={closeConfirmation}
        handleViewWishListPress={() => {
          closeConfirmation();
          navigator.pushTo(`/${wishlistPaths.root}`, 'Wishlist').catch(logError);
        }}
      />
    </>
  );
}
