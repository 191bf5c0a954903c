/*
 * Makes the first state of an instance and of an entry, before anything is fetched. Both store
 * action creators that close over the source, so this state holds functions and would not survive
 * being turned into JSON.
 */
import { EMPTY_ENTITY_STATE } from '@framework/cellary';
import { createIdleState } from '@framework/cellary/async';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import {
  type ContentEntryParameters,
  createContentAvailableActionCreators,
  createContentEntryActionCreators,
  createContentInstanceActionCreators,
} from './commands';
import type { ContentEntryState, ContentInstanceState, ContentSource } from './records';

export const createInstanceInitialState = (
  context: InstanceContext<ContentSource>,
): ContentInstanceState => ({
  instanceId: context.instanceId,
  implementationName: context.implementationName,
  actionCreators: {
    ...createContentInstanceActionCreators(context),
    ...createContentAvailableActionCreators(context),
  },
  contentEntries: EMPTY_ENTITY_STATE,
  availableContent: createIdleState(EMPTY_ENTITY_STATE),
});

/**
 * Unlike the list of available content, an entry starts without a payload: readers have to expect
 * none until a fetch has succeeded.
 */
export const createInitialContentEntryState = (parameters: ContentEntryParameters): ContentEntryState => ({
  contentEntryId: parameters.contentEntryId,
  actionCreators: createContentEntryActionCreators(parameters),
  contentEntry: createIdleState(),
});
