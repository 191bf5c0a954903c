import { CartItem } from '@framework/commerce-widgets/bag/CartItem';
import { useCart } from '@framework/domains/cart';
import { useEffect } from 'react';
import { RecordState } from './RecordState';

export function Bag() {
  const bag = useCart().getCartInstance();
  useEffect(() => {
    if (bag?.cart.status === 'idle') bag.fetchCart();
  });
  const lines = bag?.cart.payload?.items ?? [];
  return (
    <>
      <RecordState record={bag?.cart} isEmpty={lines.length === 0} />
      {lines.map((line) => (
        <CartItem
          key={line.itemId}
          {...line}
          updateQty={async ({ itemId }, quantity) => bag?.updateCartItem({ id: itemId, quantity })}
          removeItem={async ({ itemId }) => bag?.removeCartItem({ id: itemId })}
        />
      ))}
    </>
  );
}
