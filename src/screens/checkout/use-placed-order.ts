import { tellOtherWindows } from '@platform/other-windows';
import { appAnalytics } from '@src/analytics/app-analytics';
import { logError } from '@src/common/log-error';
import { BAG_CHANGED } from '@src/data/shop/events';
import { fetchOrdersWithDetails } from '@src/store/account/thunks';
import { cartSelectors } from '@src/store/cart/selectors';
import { fetchCart } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

/** The bag of the order that was reported last. It may still be there when the checkout is opened again. */
let reportedId: string | undefined;

/** Follows an order that was placed on the storefront, which tells of it each time that its confirmation is shown. */
export function usePlacedOrder() {
  const { dispatch } = useAppStore();
  const [isPlaced, setPlaced] = useState(false);
  const bag = useSelector(cartSelectors.value);
  /** What has become the order. The store may hear that the bag is empty before the confirmation is shown. */
  const ordered = useRef(bag);
  useEffect(() => {
    if (bag?.items.length) ordered.current = bag;
  }, [bag]);

  const followOrder = async () => {
    const { current: cart } = ordered;
    if (cart?.items.length && cart.id !== reportedId) {
      reportedId = cart.id;
      appAnalytics.checkout.purchase({ cart });
      tellOtherWindows(BAG_CHANGED);
      void fetchOrdersWithDetails(dispatch);
    }
    await fetchCart(dispatch).catch(logError);
    setPlaced(true);
  };

  return { isPlaced, followOrder };
}
