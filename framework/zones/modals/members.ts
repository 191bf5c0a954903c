export { AnchorTrigger } from './AnchorTrigger';
export { ExternalActionTrigger } from './ExternalActionTrigger';
export { MessagingPermissionsTrigger } from './MessagingPermissionsTrigger';
export { ModalRejectTrigger } from './ModalRejectTrigger';
export { ModalResolveTrigger } from './ModalResolveTrigger';
export { ModalTrigger } from './ModalTrigger';
