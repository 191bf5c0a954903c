import type { Action, ActionMetadata, ActionPredicate } from '@framework/cellary/actions';
import type { Lens } from '@framework/cellary/lens';
import type { PayloadUpdate } from './effect';
import type { AsyncState } from './record';

/** How the actions of a record are known. */
export interface NamedRecord {
  readonly actionKey: string;
  readonly metadata?: ActionMetadata;
  readonly source?: string;
}

export interface PlacedRecord<Whole, Payload> {
  readonly lens: Lens<Whole, AsyncState<Payload>>;
}

/** Without a mapping, the call gives the new payload itself. */
export type RecordCall<Input, Value, Payload> = {
  readonly triggerActionFilter: ActionPredicate<Action<Input>>;
  readonly endingActionFilter?: (action: Action) => boolean;
  readonly prediction?: (input: Input) => PayloadUpdate<Payload>;
  readonly enableLoadMore?: boolean;
  readonly mapOnFailure?: (failure: unknown) => (previous?: unknown) => unknown;
} & (
  | { readonly callback: (input: Input) => Payload | Promise<Payload>; readonly mapOnSuccess?: undefined }
  | {
      readonly callback: (input: Input) => Value | Promise<Value>;
      readonly mapOnSuccess: (value: Value) => PayloadUpdate<Payload>;
    }
);

const tell =
  <Told extends object>(told: Told) =>
  <Builder extends object>(builder: Builder): Omit<Builder, keyof Told> & Told => ({ ...builder, ...told });

/** A record and its call, told step by step with `pipe`. Several calls on one record share what was told of it. */
export const asyncBuilder = () => ({});

export const withActionKey = (actionKey: string) => tell({ actionKey });
export const withMetadata = (metadata: ActionMetadata) => tell({ metadata });
export const withStructureLens = <Whole, Payload>(lens: Lens<Whole, AsyncState<Payload>>) => tell({ lens });
export const withTriggerActionFilter = <Input>(triggerActionFilter: ActionPredicate<Action<Input>>) =>
  tell({ triggerActionFilter });
/** Picks the actions that make the answer under way worthless. */
export const withEndingActionFilter = (endingActionFilter: (action: Action) => boolean) =>
  tell({ endingActionFilter });
export const withAsyncCallback = <Input, Value>(callback: (input: Input) => Value | Promise<Value>) =>
  tell({ callback });
export const withEnableLoadingMore = (enableLoadMore: boolean) => tell({ enableLoadMore });
export const withMapOnSuccess = <Value, Payload>(mapOnSuccess: (value: Value) => PayloadUpdate<Payload>) =>
  tell({ mapOnSuccess });
export const withMapOnFailure = (mapOnFailure: (failure: unknown) => (previous?: unknown) => unknown) =>
  tell({ mapOnFailure });
