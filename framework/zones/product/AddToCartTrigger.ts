import { useActionCreator } from '@framework/cellary';
import type { CommerceProduct } from '@framework/commerce/records';
import { useData } from '@framework/data-binding';
import { ProductAddToCart } from '@framework/zones/actions';
import { trigger } from '@framework/zones/trigger';

/** Asks the app to sell the product around it. The app takes one of the first variant. */
export const AddToCartTrigger = trigger({}, () => {
  const addToCart = useActionCreator(ProductAddToCart);
  const product = useData() as CommerceProduct;
  return () => addToCart(product);
});
