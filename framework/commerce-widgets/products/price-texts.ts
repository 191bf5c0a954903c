import type { CommerceCurrency } from '@framework/commerce/records';
import type { I18nHelper } from '@framework/i18n';

interface Prices {
  price?: CommerceCurrency;
  originalPrice?: CommerceCurrency;
}

/**
 * What a shopper reads of a price: nothing without one, and the price before only where the new one is lower.
 * An amount that can't be written is reported and left out.
 */
export function priceTexts(
  { price, originalPrice }: Prices,
  i18n: I18nHelper,
  onError: (error: unknown) => void,
): { price?: string; originalPrice?: string } {
  const attempt = (write: () => string | undefined) => {
    try {
      return write();
    } catch (error) {
      onError(error);
      return undefined;
    }
  };
  if (!price?.value) return {};
  return {
    price: attempt(() => i18n.currency(price)),
    originalPrice: attempt(() =>
      originalPrice?.value.greaterThan(price.value) ? i18n.currency(originalPrice) : undefined,
    ),
  };
}
