/*
 * Puts together the reducer of the content domain from four parts: the async state of one entry,
 * the async list of available content, the coming and going of entries, and the general handling
 * of instances. The first three are routed by the ids of an action, so that a reducer is made for
 * just the place concerned. They all write through the same lens.
 */
import { type ActionReducer, combineActionReducers, matches, on } from '@framework/cellary';
import { commandsOf } from '@framework/domains/machinery/commands';
import { createDomainReducer } from '@framework/domains/machinery/domain-reducer';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { routeByIds } from '@framework/domains/machinery/route-by-ids';
import {
  type ContentEntryPlace,
  createContentAvailableAdaptors,
  createContentEntryAdaptor,
  createContentEntryAdaptors,
  type InstancePlace,
} from './adaptors';
import { createInstanceActionSpecifiers } from './commands';
import type { ContentInstanceState, ContentSource } from './records';
import { createInitialContentEntryState, createInstanceInitialState } from './state';

/** Lets the entries of an instance come and go. */
export function createContentInstanceReducer<Root>(place: InstancePlace<Root>): ActionReducer<Root> {
  const { addContentEntry, removeContentEntry } = createInstanceActionSpecifiers(place);
  // This adaptor works on the collection of entries; the plural one, used below, works on the
  // async state within a single entry. The payload of an added entry includes the source, which
  // the new entry's action creators keep.
  const { addOne, removeOne } = createContentEntryAdaptor(place).lensedReducers;
  return combineActionReducers(
    on(matches(addContentEntry), ({ payload }) => addOne(createInitialContentEntryState(payload))),
    on(matches(removeContentEntry), ({ payload }) => removeOne(payload.contentEntryId)),
  );
}

export const createContentEntryReducer = <Root>(place: ContentEntryPlace<Root>): ActionReducer<Root> =>
  createContentEntryAdaptors(place).combinedReducer;

export const createContentAvailableReducer = <Root>(place: InstancePlace<Root>): ActionReducer<Root> =>
  createContentAvailableAdaptors(place).async.combinedReducer;

/**
 * An entry is addressed by both ids, since the same entry id can occur in two instances. The
 * general domain reducer gets `createInstanceInitialState` to fill a new instance with.
 */
export const createContentDomainReducer = <Root>({
  lens,
}: DomainPlace<Root, ContentInstanceState>): ActionReducer<Root> =>
  combineActionReducers(
    routeByIds(['instanceId', 'contentEntryId'], (ids) => createContentEntryReducer({ lens, ...ids })),
    routeByIds(['instanceId'], (ids) => createContentAvailableReducer({ lens, ...ids })),
    routeByIds(['instanceId'], (ids) => createContentInstanceReducer({ lens, ...ids })),
    createDomainReducer({ ...commandsOf<ContentSource>('content'), lens, createInstanceInitialState }),
  );
