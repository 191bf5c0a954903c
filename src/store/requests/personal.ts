import { Emitter } from '@platform/emitter';
import type { Dispatch } from './async-action';

/** Another one after each sign-out. */
let visit = {};
export const visitEnded = new Emitter();

export function endVisit(): void {
  visit = {};
  visitEnded.emit();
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
