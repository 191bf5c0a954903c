/*
 * Makes a trigger that puts a product, or a variant of it, into the bag of an instance.
 */
import { textBinding } from '@framework/data-binding/bindings';
import { useCart } from '@framework/domains/cart';
import { trigger } from '@framework/zones/trigger';

interface AddToBagTriggerProps {
  instanceId?: string;
  productId?: string;
  /** What the shopper has chosen of the product. */
  variantId?: string;
}

/** Buys one. */
export const AddToBagTrigger = trigger(
  { productId: textBinding, variantId: textBinding },
  ({ instanceId, productId, variantId }: AddToBagTriggerProps) => {
    const bag = useCart().getCartInstance(instanceId);
    // Either id is enough. With neither, or without a bag, there is no action to give.
    if (!bag || (productId === undefined && variantId === undefined)) return undefined;
    return () => bag.addCartItem({ productId, variantId });
  },
);
