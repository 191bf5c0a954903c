/*
 * Ties the `cart` slot of an instance to an async adaptor, shared by the cart's effects and
 * reducer so that the answers of the former reach the latter.
 */
import { createAsyncAdaptor } from '@framework/cellary/async';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import type { CartInstanceState } from './records';

export interface CartPlace<Root> extends DomainPlace<Root, CartInstanceState> {
  readonly instanceId: string;
}

export const createCartDataAdaptor = <Root>({ lens, instanceId }: CartPlace<Root>) =>
  createAsyncAdaptor({
    actionKey: 'cart:data:cartData.async',
    metadata: { instanceId },
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'cart'),
  });
