/*
 * Gathers the zones, triggers and providers of the account, cart, content, product, review and
 * search folders behind one module. Most names pass straight through from the module that defines
 * them. Four members are imported first, because their Base property is also exported here under a
 * name of its own.
 */
import { DecrementCartItemQuantityTrigger } from './cart/DecrementCartItemQuantityTrigger';
import { IncrementCartItemQuantityTrigger } from './cart/IncrementCartItemQuantityTrigger';
import { RemoveCartItemTrigger } from './cart/RemoveCartItemTrigger';
import { ContentModelZoneV2 } from './content/ContentModelZoneV2';

export { AccountAddressesZone } from './account/AccountAddressesZone';
export { AccountOrdersZone } from './account/AccountOrdersZone';
export { AccountPaymentMethodsZone } from './account/AccountPaymentMethodsZone';
export { AddToBagTrigger } from './cart/AddToBagTrigger';
export { CartProvider } from './cart/CartProvider';
export { CartZone } from './cart/CartZone';
export { CategoryZoneV2 } from './product/CategoryZoneV2';
export { ProductZoneV2 } from './product/ProductZoneV2';
export { SelectProductOptionTrigger } from './product/SelectProductOptionTrigger';
export { ReviewsZoneV2 } from './reviews/ReviewsZoneV2';
export { SubmitReviewTrigger } from './reviews/SubmitReviewTrigger';
export { ProductIndexTrigger } from './search/ProductIndexTrigger';
export { ProductIndexZoneV2 } from './search/ProductIndexZoneV2';
export { RefinementSearchTrigger } from './search/RefinementSearchTrigger';
export { RefinementTrigger } from './search/RefinementTrigger';
export { SearchZone } from './search/SearchZone';
export { SortSearchTrigger } from './search/SortSearchTrigger';
export { SortTriggerV2 } from './search/SortTriggerV2';
export { SubmitSearchTrigger } from './search/SubmitSearchTrigger';
/**
 * These four need local names, since their Base is read below. An export-from statement like those
 * above would leave no binding in this module to read from.
 */
export {
  ContentModelZoneV2,
  DecrementCartItemQuantityTrigger,
  IncrementCartItemQuantityTrigger,
  RemoveCartItemTrigger,
};

/**
 * The renaming destructuring runs once, while this module loads, so each of the four members must
 * be initialised by then and carry a Base.
 */
export const { Base: BaseContentModelZoneV2 } = ContentModelZoneV2;
export const { Base: BaseDecrementCartItemQuantityTrigger } = DecrementCartItemQuantityTrigger;
export const { Base: BaseIncrementCartItemQuantityTrigger } = IncrementCartItemQuantityTrigger;
export const { Base: BaseRemoveCartItemTrigger } = RemoveCartItemTrigger;
