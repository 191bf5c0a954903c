/*
 * Defines the messages between inputs, triggers, endpoints and the form's store. Each callback
 * turns the arguments of a call into the payload that handlers read, so a change of its shape must
 * be made in the reducers and effects too. Submitting takes two steps: `FormSubmit` starts an
 * attempt, and `FormSubmitted` or `FormError` brings its outcome.
 */
import { createActionCreator } from '@framework/cellary';
import type { DataContexts } from '@framework/query-language/contexts';
import type { Root } from '@framework/query-language/tokens';

/** A field as its input tells the form around it. */
export interface FieldRegistration {
  name: string;
  defaultValue: string;
  /** All that `validate` reads. */
  subscriptionRoots: readonly Root[];
  /** Tells what is wrong with the form's values, if anything is. */
  validate: (contexts: DataContexts) => string | undefined;
}

/**
 * For actions that say all by their key; their payload is undefined.
 */
const nothing = () => undefined;
const named = (name: string) => ({ name });
/** Without a name, all fields are meant. */
const perhapsNamed = (name?: string) => ({ name });

export const FormRegister = createActionCreator({
  actionKey: 'form:register',
  callback: (field: FieldRegistration) => field,
});
export const FormUnregister = createActionCreator({ actionKey: 'form:unregister', callback: named });
/**
 * The value may be of any type and may be left out: `('size')` gives `{ name: 'size', value:
 * undefined }`.
 */
export const FormSetValue = createActionCreator({
  actionKey: 'form:set-value',
  callback: (name: string, value?: unknown) => ({ name, value }),
});
export const FormFocus = createActionCreator({ actionKey: 'form:focus', callback: named });
export const FormBlur = createActionCreator({ actionKey: 'form:blur', callback: named });
export const FormTouch = createActionCreator({ actionKey: 'form:touch', callback: perhapsNamed });
export const FormUntouch = createActionCreator({ actionKey: 'form:untouch', callback: perhapsNamed });
export const FormReset = createActionCreator({ actionKey: 'form:reset', callback: perhapsNamed });

export const FormSubmit = createActionCreator({ actionKey: 'form:submit', callback: nothing });
/**
 * The answer is the payload itself, not wrapped in an object as names are.
 */
export const FormSubmitted = createActionCreator({
  actionKey: 'form:submitted',
  callback: (answer: unknown) => answer,
});
export const FormError = createActionCreator({
  actionKey: 'form:error',
  callback: (failure: unknown) => failure,
});

/**
 * Carries no field name, since a button doesn't know its field. The group's handler adds it and
 * sends `FormSetValue`.
 */
export const FormRadioSelect = createActionCreator({
  actionKey: 'form:radio-select',
  callback: (value: string) => ({ value }),
});
