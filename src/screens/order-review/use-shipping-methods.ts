import type { CommerceShippingMethodResponse } from '@framework/commerce/records';
import { logError } from '@src/common/log-error';
import { commerceDataSource } from '@src/data/shop/instances';
import { DeliveryOption } from '@src/store/cart/delivery-option';
import { useEffect, useState } from 'react';

/** How the shop can deliver a bag to the shopper; nothing until it has told. */
export function useShippingMethods(cartId: string | undefined) {
  const [methods, setMethods] = useState<CommerceShippingMethodResponse>();
  useEffect(() => {
    if (!cartId) return;
    let isCurrent = true;
    commerceDataSource
      .fetchShippingMethods(cartId, DeliveryOption.Home)
      .then((offered) => isCurrent && setMethods(offered))
      .catch(logError);
    return () => {
      isCurrent = false;
    };
  }, [cartId]);
  return methods;
}
