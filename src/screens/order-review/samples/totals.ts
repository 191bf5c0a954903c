import { keys, TLi18n } from '@src/i18n';

const texts = keys.orderTotal;

/** Stands for an amount that nobody has worked out. */
export const mockAmount = TLi18n.string(texts.defaultValue);

export const mockTotals = [texts.subtotal, texts.delivery, texts.salesTax].map((label, index) => ({
  id: index + 1,
  label: TLi18n.string(label),
  value: mockAmount,
}));
