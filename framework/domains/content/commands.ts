/*
 * Makes the action creators for content at three levels: an instance, the list of what is
 * available in it, and a single entry. The factories close over the ids and the source itself, so
 * a fetch action already carries the `instance` that its effect will ask. Adding an entry passes
 * that source on to the state, where the entry gets creators of its own. The specifiers at the end
 * let reducers and effects match the same actions for one place.
 */
import { createActionCreator } from '@framework/cellary';
import { specifiersOf } from '@framework/domains/machinery/commands';
import type { ContentSearch, ContentSource } from './records';

export const INSTANCE_ACTION_CREATORS = {
  addContentEntry: 'content:instance:addContentEntry',
  removeContentEntry: 'content:instance:removeContentEntry',
  fetchContentAvailable: 'content:instance:fetchContentAvailable',
} as const;

export const INTERNAL_ACTION_KEYS = { setQuery: 'content:entry:setQuery' } as const;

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
      actionKey: INSTANCE_ACTION_CREATORS.addContentEntry,
      metadata,
      // The source goes along because the reducer makes the entry's own action creators from this
      // payload; without it a later fetch would have nothing to ask.
      callback: (contentEntryId: string): ContentEntryParameters => ({
        instanceId,
        contentEntryId,
        instance,
      }),
    }),
    removeContentEntry: createActionCreator({
      actionKey: INSTANCE_ACTION_CREATORS.removeContentEntry,
      metadata,
      callback: (contentEntryId: string) => ({ instanceId, contentEntryId }),
    }),
    // For those who listen to it: what is available comes with `fetchAvailableContentResults`.
    fetchContentAvailable: createActionCreator({
      actionKey: INSTANCE_ACTION_CREATORS.fetchContentAvailable,
      metadata,
      callback: () => ({ instanceId, instance }),
    }),
  };
}

export const createContentAvailableActionCreators = (parameters: InstanceParameters) => ({
  fetchAvailableContentResults: createActionCreator({
    actionKey: 'content:available:fetchAvailableContent',
    metadata: { instanceId: parameters.instanceId },
    // Called without an argument, `input` is `{}` and not undefined. The tuple holds the one
    // request that the effect's `do` takes.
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

/** For those who listen to it: the domain reads an entry by its id alone. */
export const createInternalContentEntryActionCreators = <Parameters extends object>(
  parameters: Parameters,
) => ({
  setQuery: createActionCreator({
    actionKey: INTERNAL_ACTION_KEYS.setQuery,
    // The parameters are spread last, so a `query` among them would replace the argument.
    callback: (query: unknown) => ({ query, ...parameters }),
  }),
});

/**
 * Reducers and effects call these with a place, which has the ids but no source.
 */
export const createInstanceActionSpecifiers = specifiersOf(createContentInstanceActionCreators);
export const createContentAvailableActionSpecifiers = specifiersOf(createContentAvailableActionCreators);
export const createContentEntryActionSpecifiers = specifiersOf(createContentEntryActionCreators);
