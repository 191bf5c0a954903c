import type { CommerceOption, CommerceOptionValue, CommerceProduct } from '@framework/commerce/records';
import { ImageScaleOptions } from '@src/common/constants';
import { logError } from '@src/common/log-error';
import { findSelectedOptionValue, findSizeByColor, getColorOptions, scaleImages } from '@src/common/products';
import { loadStyle } from '@src/data/shop/products';
import { startTransition, useCallback, useEffect, useMemo, useState } from 'react';
import {
  type Choice,
  changeChoice,
  firstChoice,
  getImages,
  getMaxQuantity,
  offerOf,
  quantityLimits,
} from './choice';

interface ProductRequest {
  id: string;
  /** What the opener knows of the product. It is shown until the whole style is there. */
  known?: CommerceProduct;
}

interface Loaded {
  product?: CommerceProduct;
  hasFailed: boolean;
}

/** A product with the colours of its style, and the shopper's choice of it. */
export function useFetchProduct({ id, known }: ProductRequest) {
  // One state: of two, React may draw the later change first, and so a failure in place of the page.
  const [{ product, hasFailed }, setLoaded] = useState<Loaded>({ product: known, hasFailed: false });
  const [isLoading, setLoading] = useState(true);
  const [choice, setChoice] = useState<Choice>();
  const [wantedQuantity, setQuantity] = useState(quantityLimits.min);

  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt loads it anew
  useEffect(() => {
    let isCurrent = true;
    // A whole page is drawn with it, which would hold up the shopper's touch.
    const show = (change: () => void) => {
      if (isCurrent) startTransition(change);
    };
    setLoading(true);
    setLoaded((shown) => (shown.hasFailed ? { ...shown, hasFailed: false } : shown));
    // What is known stays until there is more of it.
    loadStyle(id, known, (own) =>
      show(() => setLoaded((shown) => ({ ...shown, product: shown.product ?? own }))),
    )
      .then((style) => show(() => setLoaded({ product: style, hasFailed: false })))
      .catch((error) => {
        logError(error);
        show(() => setLoaded((shown) => ({ ...shown, hasFailed: true })));
      })
      .finally(() => show(() => setLoading(false)));
    return () => {
      isCurrent = false;
    };
  }, [id, attempt]);
  const retry = useCallback(() => setAttempt((count) => count + 1), []);

  const selectedVariant = useMemo(() => {
    // It may have been chosen from what the opener knew.
    const current = choice && product?.variants?.find(({ id }) => id === choice.id);
    return current ?? choice ?? (product && firstChoice(product));
  }, [product, choice]);
  const chosen = useMemo(() => {
    const colors = getColorOptions(product?.options);
    // A colour gets its swatch with its own record. The only one may go without.
    const isOnlyColor = product?.variations?.length === 1;
    const colorOptions = colors && {
      ...colors,
      values: colors.values.filter(({ swatch }) => swatch || isOnlyColor),
    };
    const color = findSelectedOptionValue(selectedVariant, colorOptions);
    // Until the other colours are there, the sizes are those of the product itself.
    const sizeOptions = findSizeByColor(product?.variations ?? (product && [product]), color?.value);
    const size = findSelectedOptionValue(selectedVariant, sizeOptions);
    return { colorOptions, sizeOptions, selectedOptions: { color, size } };
  }, [product, selectedVariant]);
  const offer = useMemo(
    () => (product ? offerOf(product, selectedVariant) : undefined),
    [product, selectedVariant],
  );
  const images = useMemo(
    () =>
      scaleImages(
        getImages(product, selectedVariant).filter(({ uri }) => uri),
        ImageScaleOptions.pdp,
      ),
    [product, selectedVariant],
  );

  /** Of another colour there may be less. */
  const qty = Math.max(
    Math.min(wantedQuantity, getMaxQuantity(offer?.inventory) ?? wantedQuantity),
    quantityLimits.min,
  );

  const handleChangeOption = (option: CommerceOption) => (value: CommerceOptionValue) => {
    const next = changeChoice(product, selectedVariant, option, value);
    if (next) setChoice(next);
    return next;
  };

  return {
    isLoading,
    hasFailed,
    retry,
    product,
    /** What the shopper has chosen; nothing yet while the product's own colour stands for it. */
    choice,
    selectedVariant,
    offer,
    images,
    qty,
    handleQuantityChange: setQuantity,
    handleChangeOption,
    ...chosen,
  };
}
