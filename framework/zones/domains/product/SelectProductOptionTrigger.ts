/*
 * Gives a handler that selects a value for one option of a product. The product is looked up
 * during rendering, and the handler passes the choice to its selectOption.
 */
import { textBinding } from '@framework/data-binding/bindings';
import { useProduct } from '@framework/domains/product';
import { trigger } from '@framework/zones/trigger';

interface SelectProductOptionTriggerProps {
  instanceId?: string;
  productId?: string;
  optionId?: string;
  value?: string;
}

export const SelectProductOptionTrigger = trigger(
  { productId: textBinding, optionId: textBinding, value: textBinding },
  ({ instanceId, productId, optionId, value }: SelectProductOptionTriggerProps) => {
    const product = useProduct().getProductInstance(instanceId)?.getProductData(productId);
    // The handler exists even without an optionId, and then warns when called. With no product
    // yet, the call does nothing.
    return () => {
      if (optionId === undefined) {
        console.warn("BaseSelectProductOptionTrigger: Attempted to change option without 'name' prop set.");
      } else product?.selectOption(optionId, value);
    };
  },
);
