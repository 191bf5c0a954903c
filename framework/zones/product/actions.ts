import { createActionCreator } from '@framework/cellary';

const nothing = () => undefined;

/** Lets the zone around show another product. */
export const ProductFetch = createActionCreator({
  actionKey: 'product:fetch',
  callback: (id: string): [id: string] => [id],
});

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
