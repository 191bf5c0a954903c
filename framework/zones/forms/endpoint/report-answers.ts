/*
 * Listens for submissions, starts `send` for each and turns its result into an action for the
 * form.
 */
import { type Action, type Effect, ofType } from '@framework/cellary';
import { Observable } from '@framework/streams';
import { FormError, FormSubmit, FormSubmitted } from '@framework/zones/forms/actions';

/** Sends a form whenever it is submitted, and tells it how the latest attempt ended. */
export const reportAnswers =
  (send: () => Promise<unknown>): Effect<unknown> =>
  (action$) =>
    new Observable((outcomes) => {
      // Says which attempt may still report. If a second submission starts before the first has
      // ended, the first one's outcome is dropped, even when it arrives last.
      let latest: Promise<unknown> | undefined;
      const submit = () => {
        const answer = send();
        latest = answer;
        const report = (outcome: Action) => {
          if (answer === latest) outcomes.next(outcome);
        };
        answer.then(
          (data) => report(FormSubmitted.create(data)),
          (error) => report(FormError.create(error)),
        );
      };
      // Returning the subscription lets an unsubscribe from the outcomes also end the listening
      // for submissions.
      return action$.pipe(ofType(FormSubmit)).subscribe(submit);
    });
