/*
 * Describes the content state and the source it is filled from. The types of the action creators
 * are derived from their factories, so a changed command changes the state's type too. Imports
 * between here and the commands are of types alone, which keeps the two from loading each other in
 * a circle.
 */
import type { EntityState } from '@framework/cellary';
import type { AsyncState } from '@framework/cellary/async';
import {
  createDomainInitialState,
  type DomainState,
  type InstanceState,
} from '@framework/domains/machinery/domain-state';
import type {
  createContentAvailableActionCreators,
  createContentEntryActionCreators,
  createContentInstanceActionCreators,
} from './commands';

/** Something that editors have written, as a list of such things tells it. */
export interface ContentModel {
  id: string;
  title?: string;
  type?: string;
}

export interface ContentSearch {
  term?: string;
}

/** Where the domain has its texts from. */
export interface ContentSource {
  /**
   * Has to reject when there is no such text: a promise that resolves to undefined would be stored
   * as a success with an undefined value.
   */
  fetchContentModelInstance(id: string): Promise<unknown>;
  fetchAvailableContentModels(search: ContentSearch): Promise<readonly ContentModel[]>;
}

export interface ContentEntryState {
  readonly contentEntryId: string;
  readonly actionCreators: ReturnType<typeof createContentEntryActionCreators>;
  /** The value is as the service has it. */
  readonly contentEntry: AsyncState<{ readonly contentInstanceId: string; readonly value: unknown }>;
}

export interface ContentInstanceState extends InstanceState {
  readonly actionCreators: ReturnType<typeof createContentInstanceActionCreators> &
    ReturnType<typeof createContentAvailableActionCreators>;
  readonly contentEntries: EntityState<ContentEntryState>;
  /**
   * A collection within an async state, so the ids and models sit under `payload`.
   */
  readonly availableContent: AsyncState<EntityState<ContentModel>>;
}

export const contentDomainInitialState: DomainState<ContentInstanceState> =
  createDomainInitialState('content');
