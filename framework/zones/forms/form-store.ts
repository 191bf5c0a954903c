/*
 * Keeps the state of one form: its fields, their values and touched marks, the errors found and
 * how the submission stands. Inputs register their fields, and each action passes through a
 * reducer that returns a new state and leaves the old one unchanged. Errors come from outside
 * through `FormCheck`, so a changed value leaves `errors` and `isValid` as they were until the
 * next check. What was entered in a field that goes away is set aside in `left` and restored if
 * the name registers again.
 */
import {
  type Action,
  type ActionCreator,
  type ActionReducer,
  createActionCreator,
  initializeCellary,
  matches,
  on,
} from '@framework/cellary';
import {
  type AsyncState,
  createFailureState,
  createIdleState,
  createLoadingState,
  createSuccessState,
} from '@framework/cellary/async';
import equal from 'fast-deep-equal';
import {
  type FieldRegistration,
  FormBlur,
  FormError,
  FormRegister,
  FormReset,
  FormSetValue,
  FormSubmit,
  FormSubmitted,
  FormTouch,
  FormUnregister,
  FormUntouch,
} from './actions';

type ByName<Value> = Readonly<Record<string, Value>>;

/** What expressions in a form can read. */
export interface FormRecord {
  values: ByName<unknown>;
  /** Those that the shopper has left once. */
  touched: ByName<boolean>;
  /** Only of fields with something wrong. */
  errors: ByName<string>;
  isValid: boolean;
  submission: AsyncState<unknown>;
}

export interface FormState extends FormRecord {
  fields: ReadonlyMap<string, FieldRegistration>;
  /** What the shopper has left in fields that are gone. One registers anew with each change of its rules. */
  left: ReadonlyMap<string, { value: unknown; isTouched: boolean }>;
}

const initialState: FormState = {
  fields: new Map(),
  left: new Map(),
  values: {},
  touched: {},
  errors: {},
  // Nothing has been checked yet.
  isValid: false,
  submission: createIdleState(),
};

/** Tells the form what its fields have found, by their names. */
export const FormCheck = createActionCreator({
  actionKey: 'form:check',
  callback: (errors: ByName<string>) => errors,
});

function without<Value>(record: ByName<Value>, name: string): ByName<Value> {
  const { [name]: _, ...others } = record;
  return others;
}

/**
 * An unknown name gives back the same state. Otherwise the value is set aside only if it was
 * touched or differs from the default: with the default `''`, an untouched `''` is dropped and
 * `Ada` is kept.
 */
function unregister(state: FormState, name: string): FormState {
  const fields = new Map(state.fields);
  const left = new Map(state.left);
  const field = fields.get(name);
  if (!field) return state;
  const value = state.values[name];
  const isTouched = state.touched[name] === true;
  if (isTouched || value !== field.defaultValue) left.set(name, { value, isTouched });
  fields.delete(name);
  return {
    ...state,
    fields,
    left,
    values: without(state.values, name),
    touched: without(state.touched, name),
  };
}

/**
 * Unregistering first moves the present value into `left`, from where it is taken back, so new
 * rules don't wipe what was typed. A field still untouched at its old default leaves nothing there
 * and takes the new one: `a` becomes `b` when the default does.
 */
function register(before: FormState, field: FieldRegistration): FormState {
  const { name, defaultValue } = field;
  const state = unregister(before, name);
  const left = new Map(state.left);
  const { value, isTouched } = left.get(name) ?? { value: defaultValue, isTouched: false };
  left.delete(name);
  return {
    ...state,
    fields: new Map(state.fields).set(name, field),
    left,
    values: { ...state.values, [name]: value },
    touched: { ...state.touched, [name]: isTouched },
  };
}

function touch(state: FormState, isTouched: boolean, names: Iterable<string>): FormState {
  const marks = Object.fromEntries([...names].map((name) => [name, isTouched]));
  return { ...state, touched: { ...state.touched, ...marks } };
}

/**
 * With no name this is an iterator, which can be gone through only once.
 */
const namesIn = ({ fields }: FormState, name?: string) => (name === undefined ? fields.keys() : [name]);

function reset(state: FormState, name?: string): FormState {
  // Copied into an array because the names are needed twice, for the defaults and for the marks.
  const names = [...namesIn(state, name)];
  // A name that isn't registered has no default, so its value becomes undefined.
  const defaults = Object.fromEntries(names.map((one) => [one, state.fields.get(one)?.defaultValue]));
  // A reset of all fields also forgets what fields now gone had left, so they come back with their
  // defaults. A reset of one field leaves that store alone.
  return {
    ...touch(state, false, names),
    values: { ...state.values, ...defaults },
    left: name === undefined ? initialState.left : state.left,
  };
}

/**
 * Ties a reducer to the payload type of its action, so that a mismatch between the two doesn't
 * compile.
 */
const follow = <Payload>(
  creator: ActionCreator<never[], Payload>,
  next: (state: FormState, payload: Payload) => FormState,
): ActionReducer<FormState> =>
  on(
    matches(creator),
    ({ payload }: Action<Payload>) =>
      (state: FormState) =>
        next(state, payload),
  );

export const createFormStore = () =>
  initializeCellary<FormState>({
    initialState,
    reducers: [
      follow(FormRegister, register),
      follow(FormUnregister, (state, { name }) => unregister(state, name)),
      follow(FormSetValue, (state, { name, value }) => ({
        ...state,
        values: { ...state.values, [name]: value },
      })),
      follow(FormBlur, (state, { name }) => touch(state, true, [name])),
      follow(FormTouch, (state, { name }) => touch(state, true, namesIn(state, name))),
      follow(FormUntouch, (state, { name }) => touch(state, false, namesIn(state, name))),
      follow(FormReset, (state, { name }) => reset(state, name)),
      follow(FormCheck, (state, errors) => {
        const isValid = Object.keys(errors).length === 0;
        // The same findings give back the same state object, so a repeated check changes nothing.
        // Validity is compared too: at the first check without errors both records are empty, but
        // `isValid` must still go from false to true.
        const isKnown = isValid === state.isValid && equal(errors, state.errors);
        return isKnown ? state : { ...state, errors, isValid };
      }),
      follow(FormSubmit, (state) => ({ ...state, submission: createLoadingState() })),
      follow(FormSubmitted, (state, answer) => ({ ...state, submission: createSuccessState(answer) })),
      follow(FormError, (state, failure) => ({
        ...state,
        submission: createFailureState(undefined, failure),
      })),
    ],
  });

export type FormStore = ReturnType<typeof createFormStore>;
