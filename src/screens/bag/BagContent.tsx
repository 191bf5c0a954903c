import type { CommerceCart } from '@framework/commerce/records';
import { CartItemList } from './CartItemList';
import { EmptyBag } from './EmptyBag';
import { Totals } from './Totals';

interface BagContentProps {
  cart: CommerceCart;
  isMiniCart: boolean;
}

export function BagContent({ cart, isMiniCart }: BagContentProps) {
  if (cart.items.length === 0) return <EmptyBag />;
  return (
    <>
      <CartItemList items={cart.items} isMiniCart={isMiniCart} />
      {!isMiniCart && <Totals cart={cart} />}
    </>
  );
}
