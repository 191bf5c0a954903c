import { createActionCreator } from '@framework/cellary';
import { specifiersOf } from '@framework/domains/machinery/commands';
import type { ContentSearch, ContentSource } from './records';

interface InstanceParameters {
  instanceId: string;
  instance: ContentSource;
}

export interface ContentEntryParameters extends InstanceParameters {
  contentEntryId: string;
}

export interface ContentAvailableRequest extends InstanceParameters {
  input: ContentSearch;
}

export function createContentInstanceActionCreators({ instanceId, instance }: InstanceParameters) {
  const metadata = { instanceId };
  return {
    addContentEntry: createActionCreator({
      actionKey: 'content:instance:addContentEntry',
      metadata,
      callback: (contentEntryId: string): ContentEntryParameters => ({
        instanceId,
        contentEntryId,
        instance,
      }),
    }),
    removeContentEntry: createActionCreator({
      actionKey: 'content:instance:removeContentEntry',
      metadata,
      callback: (contentEntryId: string) => ({ instanceId, contentEntryId }),
    }),
    // For those who listen to it: what is available comes with `fetchAvailableContentResults`.
    fetchContentAvailable: createActionCreator({
      actionKey: 'content:instance:fetchContentAvailable',
      metadata,
      callback: () => ({ instanceId, instance }),
    }),
  };
}

export const createContentAvailableActionCreators = (parameters: InstanceParameters) => ({
  fetchAvailableContentResults: createActionCreator({
    actionKey: 'content:available:fetchAvailableContent',
    metadata: { instanceId: parameters.instanceId },
    callback: (input: ContentSearch = {}): [ContentAvailableRequest] => [{ ...parameters, input }],
  }),
});

export function createContentEntryActionCreators(parameters: ContentEntryParameters) {
  const { instanceId, contentEntryId } = parameters;
  return {
    fetchSelectedContentResults: createActionCreator({
      actionKey: 'content:entry:fetchEntry',
      metadata: { instanceId, contentEntryId },
      callback: (): [ContentEntryParameters] => [parameters],
    }),
  };
}

export const createInstanceActionSpecifiers = specifiersOf(createContentInstanceActionCreators);
export const createContentAvailableActionSpecifiers = specifiersOf(createContentAvailableActionCreators);
export const createContentEntryActionSpecifiers = specifiersOf(createContentEntryActionCreators);
