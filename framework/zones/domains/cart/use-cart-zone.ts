/*
 * Fetches the bag of an instance and publishes it with its lines and their total. The fetch runs
 * on mount and again when `fetchCart` changes.
 */
import { useCart } from '@framework/domains/cart';
import { emptyArray } from '@framework/zones/iterable';
import type { ZoneModel } from '@framework/zones/zone';
import { useEffect, useMemo } from 'react';

export interface CartZoneProps {
  instanceId?: string;
}

/** The bag, read anew for everyone who comes to look at it. */
export function useCartZone({ instanceId }: CartZoneProps): ZoneModel {
  const { id, cart, fetchCart } = useCart().getCartInstance(instanceId) ?? {};
  useEffect(() => fetchCart?.(), [fetchCart]);
  const lines = cart?.payload?.items ?? emptyArray;
  // Lines with quantities 1 and 2 give a total of 3; without lines it is 0.
  const value = useMemo(
    () => ({
      instanceId: id,
      cart,
      totalItemQuantity: lines.reduce((total, { quantity }) => total + quantity, 0),
    }),
    [id, cart, lines],
  );
  // Without an instance there is no cart, hence a failure.
  return { state: cart?.status ?? 'failure', tags: ['CartZone', 'success'], value, list: lines };
}
