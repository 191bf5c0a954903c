/*
 * Joins the fetched product, the shopper's selection, the bag and the wishlist into one object for
 * the product page. The selection yields a choice id, which both the wishlist and the bag lookups
 * use. Whether a wishlist row is to be replaced decides what the main button and the back button
 * do. Both main actions can choose a size on the way, and that size also becomes the selection on
 * the page.
 */
import { useModals } from '@framework/app-shell/modals';
import { useActivatedRoute, useNavigator } from '@framework/app-shell/router';
import type { CommerceOptionValue, CommerceProduct } from '@framework/commerce/records';
import { areSoldOut } from '@src/common/products';
import { noop } from '@src/common/views';
import { cartSelectors } from '@src/store/cart/selectors';
import { lookAtBag } from '@src/store/cart/thunks';
import { useBagAdd } from '@src/widgets/bag/use-bag-add';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useDidAppearEffect } from '@src/widgets/frame/screen-effects';
import { useStylesByYou } from '@src/widgets/photos/use-styles-by-you';
import { offerOf } from '@src/widgets/products/choice';
import { SizeSheet } from '@src/widgets/products/SizeSheet';
import { useFetchProduct } from '@src/widgets/products/use-fetch-product';
import { useSelector } from 'react-redux';
import { useProductDetailsWishlist } from './use-product-details-wishlist';
import { useVisit } from './use-visit';

export interface OpenedProduct {
  id: string;
  /** What the opener has of it. */
  known?: CommerceProduct;
  /** The row of the wishlist whose place the choice is to take, in place of going into the bag. */
  replaced?: CommerceProduct;
}

/** A product, the shopper's choice of it, and what can be done with that. */
export function useProductDetails({ id, known, replaced }: OpenedProduct) {
  const style = useFetchProduct({ id, known });
  const { product, selectedVariant, selectedOptions, colorOptions, sizeOptions, offer, images } = style;
  useVisit(product);
  useDidAppearEffect(lookAtBag, [useActivatedRoute().id]);
  // Some choices are no variant. The product stands for them.
  const choice = { id: selectedVariant?.id || id };
  // These two are taken out so that the spread in the result does not hand them to the page.
  const { replaceInWishlist, openWishlist, ...wishlist } = useProductDetailsWishlist(choice);
  const { showModal } = useModals();
  const navigator = useNavigator();
  const stylesByYou = useStylesByYou();

  // Stands in for the style's own handler in the result. chooseSize goes past it, so a size chosen
  // on the way to the bag or the wishlist does not call lookAtBag here.
  const chooseOption: typeof style.handleChangeOption = (option) => (value) => {
    lookAtBag();
    return style.handleChangeOption(option)(value);
  };

  // Selects the size and returns the variant it leads to, or undefined for a product without a
  // size option.
  const chooseSize = (size: CommerceOptionValue) =>
    sizeOptions && style.handleChangeOption(sizeOptions)(size);

  const addToBag = useBagAdd({
    quantity: style.qty,
    allowPickOOS: true,
    // The size is selected before its stock is checked, so the page changes even when no variant
    // is returned.
    resolveVariant: (_, size) => {
      const variant = chooseSize(size);
      // Of one that is sold out, the page says so from here on.
      return size.available ? variant : undefined;
    },
    priceOf: offerOf,
  });

  // Does nothing until the product is loaded. The selected variant is passed on only once a size
  // is chosen, as a variant can be selected before that.
  const handleAddToCartPress = () => {
    if (!product) return;
    const options = [colorOptions, sizeOptions].filter((option) => option !== undefined);
    const chosen = { ...product, images, options, promotions: offer?.promotions };
    addToBag(chosen, selectedOptions.size && selectedVariant);
  };

  // Takes the size already selected, or asks for one in the sheet. If the sheet rejects, or the
  // size leads to no variant with an id, the wishlist stays as it was.
  const handleUpdatePress = useOneAtATime(async (row: CommerceProduct) => {
    const sizes = sizeOptions?.values ?? [];
    const size =
      selectedOptions.size ?? (await showModal(SizeSheet, { sizes, allowPickOOS: true }).catch(noop));
    const variant = size && chooseSize(size);
    if (variant?.id) await replaceInWishlist(row, variant);
  });

  // The order matters: handleChangeOption below must follow the spread of style to replace its
  // namesake. For stock, a chosen size counts alone: with M chosen out of S and M, only M is
  // checked, and with none chosen both are.
  return {
    ...style,
    ...wishlist,
    handleChangeOption: chooseOption,
    choice,
    isOutOffStock: areSoldOut(selectedOptions.size ? [selectedOptions.size] : sizeOptions?.values),
    isUpdate: replaced !== undefined,
    isLoading: useSelector(cartSelectors.isLoading),
    isAddedToCart: useSelector(cartSelectors.isInCart(choice.id)) !== undefined,
    // While replacing, back leads to the wishlist rather than to the previous screen.
    handleBackPress: () => void (replaced ? openWishlist() : navigator.pop()),
    handleUploadYourLookPress: () => void stylesByYou.showModal().catch(noop),
    handleMainPress: replaced ? () => handleUpdatePress(replaced) : handleAddToCartPress,
  };
}

/**
 * Taken from the hook itself, so a new entry in its result reaches the type below without a second
 * edit.
 */
type Details = ReturnType<typeof useProductDetails>;

/** What there is once the product is known. */
export type LoadedDetails = Details & { [Name in 'product' | 'offer']: NonNullable<Details[Name]> };
