/*
 * Closes the modal with an answer: a press dispatches `ModalResolve` with the bound `payload`.
 */
import { ModalResolve } from '@framework/app-shell/modals';
import { useActionCreator } from '@framework/cellary';
import { unknownBinding } from '@framework/data-binding/bindings';
import { trigger } from '@framework/zones/trigger';

function useResolve({ payload }: { payload?: unknown }) {
  const resolve = useActionCreator(ModalResolve);
  // There is a handler even without a payload, since `undefined` and `null` are answers, too.
  return () => resolve(payload);
}

/** Answers the modal around it. */
export const ModalResolveTrigger = trigger({ payload: unknownBinding }, useResolve);
