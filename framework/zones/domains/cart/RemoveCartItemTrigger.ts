import { textBinding } from '@framework/data-binding/bindings';
import { useCart } from '@framework/domains/cart';
import { trigger } from '@framework/zones/trigger';
import { useLineId } from './use-line-id';

interface RemoveCartItemTriggerProps {
  instanceId?: string;
  /** Names the line, which may also be named by its own id. */
  productId?: string;
}

export const RemoveCartItemTrigger = trigger(
  { productId: textBinding },
  ({ instanceId, productId }: RemoveCartItemTriggerProps) => {
    const bag = useCart().getCartInstance(instanceId);
    const id = useLineId(productId);
    return bag && (() => bag.removeCartItem({ id }));
  },
);
