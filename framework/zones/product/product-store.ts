import { initializeCellary, matches, on, type Store, useStoreState } from '@framework/cellary';
import type { CommerceProduct, CommerceVariant } from '@framework/commerce/records';
import { processSelectedOptions, type SelectedOptions } from '@framework/commerce/selected-options';
import type { ZoneModel } from '@framework/zones/zone';
import { ProductDecrementQuantity, ProductIncrementQuantity, ProductSelectOption } from './actions';

/** A product with what the shopper has chosen of it. */
export interface ProductStoreState extends CommerceProduct {
  quantity: number;
  /** Those that have everything chosen so far. */
  selectedVariants: readonly CommerceVariant[];
  selectedOptions: SelectedOptions;
}

export type ProductStore = Store<ProductStoreState>;

export const createProductStore = (product: Partial<ProductStoreState> = {}): ProductStore =>
  initializeCellary<ProductStoreState>({
    initialState: {
      id: '',
      title: '',
      quantity: 1,
      selectedVariants: product.variants ?? [],
      selectedOptions: {},
      ...product,
    },
    reducers: [
      on(matches(ProductIncrementQuantity), () => (state) => ({ ...state, quantity: state.quantity + 1 })),
      on(
        matches(ProductDecrementQuantity),
        () => (state) => (state.quantity === 1 ? state : { ...state, quantity: state.quantity - 1 }),
      ),
      on(matches(ProductSelectOption), ({ payload: { name, value } }) => (state) => ({
        ...state,
        ...processSelectedOptions(state.selectedOptions, state.variants ?? [])(name, value),
      })),
    ],
  });

/** The product as expressions and triggers find it. */
export const useProductStore = (store: ProductStore): ZoneModel => ({
  tags: ['ProductZone', 'success'],
  value: useStoreState(store),
  store,
});
