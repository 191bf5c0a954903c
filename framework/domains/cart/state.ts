/*
 * Builds the first state of a cart instance. The bag starts idle and stays so until a command is
 * sent, which the customer effect takes as a sign that no screen has asked for it.
 */
import { createIdleState } from '@framework/cellary/async';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import { createCartInstanceActionCreators } from './commands';
import type { CartInstanceState, CartSource } from './records';

export const createCartInstanceInitialState = (context: InstanceContext<CartSource>): CartInstanceState => ({
  actionCreators: createCartInstanceActionCreators(context),
  cart: createIdleState(),
  implementationName: context.implementationName,
  instanceId: context.instanceId,
});
