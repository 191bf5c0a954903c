import { numberBinding, textBinding } from '@framework/data-binding/bindings';
import { useCart } from '@framework/domains/cart';
import { trigger } from '@framework/zones/trigger';

interface QuantityTriggerProps {
  instanceId?: string;
  /** Names the line. */
  productId?: string;
  /** How many there are now. */
  quantity?: number;
}

/** Changes how many of a line are in the bag. One without any is taken out by the shop. */
export const quantityTrigger = (change: number) =>
  trigger(
    { productId: textBinding, quantity: numberBinding },
    ({ instanceId, productId: id = '', quantity = 0 }: QuantityTriggerProps) => {
      const bag = useCart().getCartInstance(instanceId);
      return bag && (() => bag.updateCartItem({ id, quantity: quantity + change }));
    },
  );
