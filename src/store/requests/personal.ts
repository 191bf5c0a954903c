import { signedOut } from '@framework/commerce/customer-changes';
import { noop } from '@src/common/views';
import type { Dispatch } from './async-action';

/** Another one after each sign-out. */
let visit = {};

export function endVisit(): void {
  visit = {};
  signedOut.emit();
}

/** Gives what tells later whether the shopper has signed out since. */
export function rememberVisit(): () => boolean {
  const own = visit;
  return () => own === visit;
}

/** For a thunk that asks for what is a customer's own: an answer after their sign-out isn't for the next shopper. */
export const personal =
  <Args extends unknown[], Answer>(thunk: (dispatch: Dispatch, ...args: Args) => Answer) =>
  (dispatch: Dispatch, ...args: Args): Answer => {
    const isSameVisit = rememberVisit();
    return thunk((action) => isSameVisit() && dispatch(action), ...args);
  };

/** Reads what is a customer's own. All who ask while it is being read share the answer. */
export function readTogether<Answer>(read: () => Promise<Answer>): () => Promise<Answer> {
  let reading: Promise<Answer> | undefined;
  const forget = () => {
    reading = undefined;
  };
  signedOut.subscribe(forget);
  return () => {
    reading ??= read().finally(forget);
    return reading;
  };
}

/**
 * Starts a thunk at once, though the store is to hear of it only in its turn: then the returned function is called,
 * which tells what has happened by then and waits for the answer.
 */
export function startAhead<Answer>(
  dispatch: Dispatch,
  thunk: (dispatch: Dispatch) => Promise<Answer>,
): () => Promise<Answer> {
  const isSameVisit = rememberVisit();
  const held: Parameters<Dispatch>[0][] = [];
  let tell: Dispatch = (action) => held.push(action);
  const answer = thunk((action) => tell(action));
  // Until its turn comes, nobody is there to hear of a failure.
  answer.catch(noop);
  return () => {
    tell = (action) => isSameVisit() && dispatch(action);
    held.forEach(tell);
    return answer;
  };
}
