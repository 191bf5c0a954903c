import { appAnalytics } from '@src/analytics/app-analytics';
import { logError } from '@src/common/log-error';
import { cartSelectors } from '@src/store/cart/selectors';
import { fetchCart } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useRef, useState } from 'react';

/** Follows an order that was placed on the storefront, which tells of it each time that its confirmation is shown. */
export function usePlacedOrder() {
  const { dispatch, getState } = useAppStore();
  const [isPlaced, setPlaced] = useState(false);
  const reportedId = useRef<string>(undefined);

  const followOrder = async () => {
    // The store still holds the bag that has become the order.
    const cart = cartSelectors.value(getState());
    if (cart?.items.length && cart.id !== reportedId.current) {
      reportedId.current = cart.id;
      appAnalytics.checkout.purchase({ cart });
    }
    await fetchCart(dispatch).catch(logError);
    setPlaced(true);
  };

  return { isPlaced, followOrder };
}
