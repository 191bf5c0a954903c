/*
 * Draws the lines of the cart, and loads the cart whenever it is found idle. Without a cart
 * instance there are no lines, and RecordState gets no record.
 */
import { CartItem } from '@framework/commerce-widgets/bag/CartItem';
import { useCart } from '@framework/domains/cart';
import { RecordState } from './RecordState';
import { useLoaded } from './use-loaded';

export function Bag() {
  const bag = useCart().getCartInstance();
  const load = () => bag?.fetchCart();
  useLoaded({ record: bag?.cart, load });
  // A cart that hasn't loaded counts as empty here too; RecordState says so only after a success.
  const lines = bag?.cart.payload?.items ?? [];
  return (
    <>
      <RecordState record={bag?.cart} isEmpty={lines.length === 0} loadAgain={load} />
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
