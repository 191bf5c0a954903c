import { useModals } from '@framework/app-shell/modals';
import type { CommerceProduct } from '@framework/commerce/records';
import { getSizeOptions } from '@src/common/products';
import { noop } from '@src/common/views';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { SizeSheet } from '@src/widgets/products/SizeSheet';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useSignInGate } from '@src/widgets/sign-in/use-sign-in-gate';
import { useWishlistChanges } from './use-wishlist-changes';
import { useWishlistConfirmation } from './use-wishlist-confirmation';

/** Gives the press handler of the hearts, which puts a product on the wishlist or takes it off. */
export function useHeart(): (product: CommerceProduct) => void {
  const { showModal } = useModals();
  const signInGate = useSignInGate({ joinDelay: 1000 });
  const { find, add, remove } = useWishlistChanges();
  const confirm = useWishlistConfirmation();

  /** The id of the product, or of a size where it has sizes. */
  const chooseId = async ({ id, options }: CommerceProduct) => {
    const sizes = getSizeOptions(options)?.values;
    if (!sizes?.length) return id;
    const size = await showModal(SizeSheet, { sizes }).catch(noop);
    // The shop writes a size without a name of its own in another way than its products' ids do.
    return size && `${id}_${size.value === 'One Sz' ? 'One_Sz' : size.value}`;
  };

  return useOneAtATime(async (product) => {
    const entrance = await signInGate();
    if (!entrance || entrance === 'joins') return;
    const item = find(product.id);
    if (item && entrance === 'was signed in') {
      await whileBusy(remove(item.id));
      return;
    }
    const id = await chooseId(product);
    const isAdded = id && (await whileBusy(add(id)));
    if (isAdded) await confirm();
  });
}
