import type { CommerceOption, CommerceOptionValue } from '@framework/commerce/records';
import { cartSelectors } from '@src/store/cart/selectors';
import { addBonusItemToCart } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { limitOptions } from '@src/widgets/products/choice';
import { useFetchProduct } from '@src/widgets/products/use-fetch-product';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useEffect, useState } from 'react';

interface OfferedGift {
  /** May also name the only colour and size that are free: "TK201_LIL_M". */
  id: string;
  /** Of the offer. */
  promoId: string;
  onComplete: () => void;
}

/** A gift, the shopper's choice of it, and its way into the bag. */
export function useGift({ id, promoId, onComplete }: OfferedGift) {
  const { dispatch, getState } = useAppStore();
  const { product, selectedVariant, handleChangeOption, ...style } = useFetchProduct({ id });
  const { color, size } = style.selectedOptions;
  const [, ownColor = '', ownSize = ''] = id.split('_');
  const colors = style.colorOptions && limitOptions(style.colorOptions, ownColor);
  const sizes = style.sizeOptions && limitOptions(style.sizeOptions, ownSize);
  const [isAddPressed, setAddPressed] = useState(false);
  const [isAdding, setAdding] = useState(false);

  const chooseOnly = (option?: CommerceOption, chosen?: CommerceOptionValue) => {
    const [only, ...others] = option?.values ?? [];
    if (option && only && others.length === 0 && !chosen) handleChangeOption(option)(only);
  };
  useEffect(() => {
    chooseOnly(sizes, size);
    chooseOnly(colors, color);
  });

  const add = async () => {
    setAddPressed(true);
    const cart = cartSelectors.value(getState());
    const item = selectedVariant ?? product;
    const isChosen = (size || !sizes) && (color || !colors?.values.length);
    if (!cart || !item || !isChosen) return;
    setAdding(true);
    try {
      await addBonusItemToCart(dispatch, cart.id, item.id, promoId, 1);
      onComplete();
    } catch {
      // The store has the reason.
      showFailure();
    } finally {
      setAdding(false);
    }
  };

  return {
    product,
    image: style.images.find(({ uri }) => uri),
    colors,
    color,
    sizes,
    size,
    isSizeMissing: isAddPressed && !size,
    isBusy: style.isLoading || isAdding,
    hasFailed: style.hasFailed,
    retry: style.retry,
    choose: (option: CommerceOption) => (value: CommerceOptionValue) => {
      setAddPressed(false);
      handleChangeOption(option)(value);
    },
    add,
  };
}
