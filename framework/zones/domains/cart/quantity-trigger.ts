import { numberBinding, textBinding } from '@framework/data-binding/bindings';
import { useCart } from '@framework/domains/cart';
import { trigger } from '@framework/zones/trigger';
import { useLineId } from './use-line-id';

interface QuantityTriggerProps {
  instanceId?: string;
  /** Names the line, which may also be named by its own id. */
  productId?: string;
  /** How many there are now. */
  quantity?: number;
}

/** Changes how many of a line are in the bag. One without any is taken out by the shop. */
export const quantityTrigger = (change: number) =>
  trigger(
    { productId: textBinding, quantity: numberBinding },
    ({ instanceId, productId, quantity = 0 }: QuantityTriggerProps) => {
      const bag = useCart().getCartInstance(instanceId);
      const id = useLineId(productId);
      return bag && (() => bag.updateCartItem({ id, quantity: quantity + change }));
    },
  );
