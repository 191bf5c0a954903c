export type AsyncStatus = 'idle' | 'loading' | 'loading-more' | 'success' | 'failure';

/** What is loaded from elsewhere, and how far that is. The payload stays readable while a new one loads. */
export interface AsyncState<Payload> {
  readonly status: AsyncStatus;
  readonly payload?: Payload;
  /** Only after a failure. */
  readonly failure?: unknown;
}

const makeCreate =
  (status: AsyncStatus) =>
  <Payload>(payload?: Payload): AsyncState<Payload> => ({ status, payload });

export const createIdleState = makeCreate('idle');
export const createLoadingState = makeCreate('loading');
export const createLoadingMoreState = makeCreate('loading-more');
export const createSuccessState = makeCreate('success');

export const createFailureState = <Payload>(
  payload: Payload | undefined,
  failure: unknown,
): AsyncState<Payload> => ({ status: 'failure', payload, failure });
