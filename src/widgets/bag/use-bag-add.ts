import { useModals } from '@framework/app-shell/modals';
import type { CommerceOptionValue, CommerceProduct } from '@framework/commerce/records';
import { getSizeOptions, getVariantBySize } from '@src/common/products';
import { noop } from '@src/common/views';
import { addToCart } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import type { Choice } from '@src/widgets/products/choice';
import { SizeSheet } from '@src/widgets/products/SizeSheet';
import type { AddedItem } from './MiniBagItem';
import { showBagFailure } from './show-bag-failure';
import { useMiniBag } from './use-mini-bag';

interface BagAddOptions {
  /** In place of one piece. */
  quantity?: number;
  /** What a size of the sheet stands for; without it, the product's variant in that size. */
  resolveVariant?: (product: CommerceProduct, size: CommerceOptionValue) => Choice | undefined;
  /** Sizes that are out of stock can be chosen too. */
  allowPickOOS?: boolean;
  /** The prices that the mini-bag shows; without it, none. */
  priceOf?: (product: CommerceProduct, variant: Choice) => Pick<AddedItem, 'price' | 'originalPrice'>;
  /** Only once the product is in the bag. */
  afterAdd?: (product: CommerceProduct) => unknown;
}

/**
 * Gives the one way of a product into the bag: its size, unless the caller names a variant, the bag, and the mini-bag,
 * or a word that it hasn't worked. Callers draw nothing for it.
 */
export function useBagAdd({
  quantity = 1,
  resolveVariant = getVariantBySize,
  allowPickOOS,
  priceOf,
  afterAdd,
}: BagAddOptions = {}): (product: CommerceProduct, variant?: Choice) => void {
  const { dispatch } = useAppStore();
  const { showModal } = useModals();
  const showMiniBag = useMiniBag();

  const chooseVariant = async (product: CommerceProduct) => {
    const sizes = getSizeOptions(product.options)?.values;
    const size = sizes?.length && (await showModal(SizeSheet, { sizes, allowPickOOS }).catch(noop));
    return size ? resolveVariant(product, size) : undefined;
  };

  return useOneAtATime(async (product, given) => {
    const variant = given ?? (await chooseVariant(product));
    if (!variant) return;
    try {
      await addToCart(dispatch, variant.id, quantity, product);
    } catch (error) {
      showBagFailure(error);
      return;
    }
    afterAdd?.(product);
    const { images = [], title, options, promotions = [] } = product;
    const item: AddedItem = {
      image: variant.images?.[0] ?? images[0],
      title: variant.title ?? title,
      variant,
      options,
      salesFromPromo: promotions.length > 0,
      ...priceOf?.(product, variant),
    };
    await showMiniBag([item], { promotions });
  });
}
