import type { CommerceOption, CommerceOptionValue } from '@framework/commerce/records';
import { limitOptions } from '@src/widgets/products/choice';
import { useFetchProduct } from '@src/widgets/products/use-fetch-product';
import { useEffect } from 'react';

/** A gift, and the shopper's choice of it. Its id may name the only colour and size that are free: "TK201_LIL_M". */
export function useGiftChoice(id: string) {
  const { product, selectedVariant, handleChangeOption, ...style } = useFetchProduct({ id });
  const { color, size } = style.selectedOptions;
  const [, ownColor = '', ownSize = ''] = id.split('_');
  const colors = style.colorOptions && limitOptions(style.colorOptions, ownColor);
  const sizes = style.sizeOptions && limitOptions(style.sizeOptions, ownSize);

  const chooseOnly = (option?: CommerceOption, chosen?: CommerceOptionValue) => {
    const [only, ...others] = option?.values ?? [];
    if (option && only && others.length === 0 && !chosen) handleChangeOption(option)(only);
  };
  useEffect(() => {
    chooseOnly(sizes, size);
    chooseOnly(colors, color);
  });

  const isComplete = (size || !sizes) && (color || !colors?.values.length);
  return {
    product,
    image: style.images.find(({ uri }) => uri),
    colors,
    color,
    sizes,
    size,
    handleChangeOption,
    /** What can be put into the bag: nothing for as long as there is something to choose. */
    item: isComplete ? (selectedVariant ?? product) : undefined,
    isLoading: style.isLoading,
    hasFailed: style.hasFailed,
    retry: style.retry,
  };
}
