/*
 * Reads the payload, status and failure of an asynchronous record, wherever a lens finds it. The
 * make functions need a lens, while the build functions take an object that may lack one and let
 * recordLens fall back to the whole being the record.
 */
import { ComposableLens, createLens, type Lens } from '@framework/cellary/lens';
import type { AsyncState, AsyncStatus } from './record';

type RecordLens<Whole, Payload> = Lens<Whole, AsyncState<Payload>>;

/** Without a lens the whole is the record itself. Only its type can't tell. */
export const recordLens = <Whole, Payload>(lens?: RecordLens<Whole, Payload>): RecordLens<Whole, Payload> =>
  lens ?? (createLens<AsyncState<Payload>>().fromPath() as unknown as RecordLens<Whole, Payload>);

/**
 * Starts at the record, so it has to be composed with a lens that leads there.
 */
export const payloadLens = <Payload>() => createLens<AsyncState<Payload>>().fromPath('payload');

/**
 * The lens type promises a record, but the place may still be empty; the selector then gives
 * undefined instead of throwing.
 */
export const makeSelectPayload =
  <Whole, Payload>(lens: RecordLens<Whole, Payload>) =>
  (whole: Whole): Payload | undefined =>
    lens.get(whole)?.payload;

export const makeSelectStatus =
  <Whole, Payload>(lens: RecordLens<Whole, Payload>) =>
  (whole: Whole): AsyncStatus | undefined =>
    lens.get(whole)?.status;

export const makeSelectFailure =
  <Whole, Payload>(lens: RecordLens<Whole, Payload>) =>
  (whole: Whole): unknown =>
    lens.get(whole)?.failure;

export const createSelectors = <Whole, Payload>(lens: RecordLens<Whole, Payload>) => ({
  selectPayload: makeSelectPayload(lens),
  selectStatus: makeSelectStatus(lens),
  selectFailure: makeSelectFailure(lens),
});

interface MaybePlaced<Whole, Payload> {
  readonly lens?: RecordLens<Whole, Payload>;
}

/**
 * The outer lens leads from the whole to the record, the inner one from there to the payload.
 * Without a lens the outer step stays at the whole.
 */
export const buildPayloadLens = <Whole, Payload>({ lens }: MaybePlaced<Whole, Payload>) =>
  new ComposableLens(recordLens(lens)).withInnerLens(payloadLens<Payload>());
export const buildSelectPayload = <Whole, Payload>({ lens }: MaybePlaced<Whole, Payload>) =>
  makeSelectPayload(recordLens(lens));
export const buildSelectStatus = <Whole, Payload>({ lens }: MaybePlaced<Whole, Payload>) =>
  makeSelectStatus(recordLens(lens));
export const buildSelectFailure = <Whole, Payload>({ lens }: MaybePlaced<Whole, Payload>) =>
  makeSelectFailure(recordLens(lens));
