export { ContentManagementSystem } from './content-management-system';
export { CoreContentManagementSystemProvider } from './core-provider';
export {
  type ContentDocument,
  type ContentGroup,
  type ContentInstance,
  ContentManagementSystemEnvironment,
  type ContentSlot,
} from './document';
export {
  ContentManagementSystemProvider,
  type ContentProvider,
  type ContentProviderConfig,
  type SlotContent,
  type TargetingContext,
} from './provider';
export type { ContentLocation } from './targeting';
