import { textBinding } from '@framework/data-binding/bindings';
import { useCart } from '@framework/domains/cart';
import { trigger } from '@framework/zones/trigger';

interface RemoveCartItemTriggerProps {
  instanceId?: string;
  /** Names the line. */
  productId?: string;
}

export const RemoveCartItemTrigger = trigger(
  { productId: textBinding },
  ({ instanceId, productId: id = '' }: RemoveCartItemTriggerProps) => {
    const bag = useCart().getCartInstance(instanceId);
    return bag && (() => bag.removeCartItem({ id }));
  },
);
