import { createActionCreator } from '@framework/cellary';

/** How the components of a published page answer the modal that shows them. */
export const ModalResolve = createActionCreator({
  actionKey: 'modal:resolve',
  callback: (payload?: unknown) => payload,
});
export const ModalReject = createActionCreator({ actionKey: 'modal:reject', callback: () => undefined });
