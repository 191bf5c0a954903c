import type { CommerceCartItem } from '@framework/commerce/records';
import { getMaxQuantity } from '@src/widgets/products/choice';
import { AsyncStepper } from '@src/widgets/steppers/AsyncStepper';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TouchArea } from './TouchArea';
import type { BagChanges } from './use-bag-changes';

interface CartItemQuantityProps {
  item: CommerceCartItem;
  changes: BagChanges;
}

/** Changes how many pieces a line has. Less than one is none: the line goes. */
export function CartItemQuantity({ item, changes }: CartItemQuantityProps) {
  const [isUpdating, setUpdating] = useState(false);
  const change = async (quantity: number) => {
    setUpdating(true);
    await (quantity > 0 ? changes.updateQty(item, quantity) : changes.remove(item));
    setUpdating(false);
  };
  return (
    // Who misses a button, or presses one that is disabled, doesn't want to open the line's product.
    <TouchArea>
      <AsyncStepper
        qty={item.quantity}
        maxQty={getMaxQuantity(item.inventory)}
        isUpdating={isUpdating}
        style={styles.stepper}
        onChange={change}
      />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  // Narrow phones have less room for it than it would like.
  stepper: { width: '100%', maxWidth: 158 },
});
