import { createActionCreator } from '@framework/cellary';

const nothing = () => undefined;

/** What shoppers choose of the product around them. */
export const ProductIncrementQuantity = createActionCreator({
  actionKey: 'product:increment-quantity',
  callback: nothing,
});
export const ProductDecrementQuantity = createActionCreator({
  actionKey: 'product:decrement-quantity',
  callback: nothing,
});
export const ProductSelectOption = createActionCreator({
  actionKey: 'product:select-option',
  callback: (name: string, value?: string) => ({ name, value }),
});
