import { useActionCreator, useStore } from '@framework/cellary';
import { FormSubmit } from './actions';
import type { FormRecord } from './form-store';
import { formTrigger } from './form-trigger';

/** Sends the form once nothing is wrong with it. */
export const SubmitFormTrigger = formTrigger({}, () => {
  const store = useStore<Partial<FormRecord>>();
  const submit = useActionCreator(FormSubmit);
  return () => {
    if (store.state.isValid === true) submit();
  };
});
