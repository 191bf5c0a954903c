/*
 * Pairs the key of each action with a callback that shapes what the caller hands over. Opening and
 * replacing share one callback, so whoever handles them finds the same form however the
 * destination was written.
 */
import { createActionCreator } from '@framework/cellary';
import type { CommerceProduct } from '@framework/commerce/records';

/** A path, or a URL. */
type Destination = string | { href: string };

/**
 * '/a' becomes { href: '/a' }, while an object passes through as it is.
 */
const toDestination = (destination: Destination) =>
  typeof destination === 'string' ? { href: destination } : destination;

/** What the screens of the builder can ask of the app around them. */
export const RouterOpen = createActionCreator({
  actionKey: 'router:open',
  callback: toDestination,
});
export const RouterReplace = createActionCreator({
  actionKey: 'router:replace',
  callback: toDestination,
});
export const RouterBack = createActionCreator({ actionKey: 'router:back', callback: () => undefined });
export const RouterPop = createActionCreator({ actionKey: 'router:pop', callback: () => undefined });
export const HostAction = createActionCreator({
  actionKey: 'host:action',
  callback: (action: { actionName: string; parameters: unknown[] }) => action,
});
export const ProductAddToCart = createActionCreator({
  actionKey: 'product:add-to-cart',
  // The product goes under a name of its own, unlike the host action above, which is passed on
  // unchanged.
  callback: (product: CommerceProduct) => ({ product }),
});
