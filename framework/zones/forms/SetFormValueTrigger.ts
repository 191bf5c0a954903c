/*
 * Writes a given value into a named field when triggered. Without a name nothing is sent; a
 * missing value is sent, and sets the field to undefined.
 */
import { useActionCreator } from '@framework/cellary';
import { textBinding } from '@framework/data-binding/bindings';
import { FormSetValue } from './actions';
import { formTrigger } from './form-trigger';

interface SetFormValueTriggerProps {
  /** Of the field. */
  name?: string;
  value?: string;
}

export const SetFormValueTrigger = formTrigger(
  { name: textBinding, value: textBinding },
  ({ name, value }: SetFormValueTriggerProps) => {
    const setValue = useActionCreator(FormSetValue);
    return () => {
      if (name !== undefined) setValue(name, value);
    };
  },
);
