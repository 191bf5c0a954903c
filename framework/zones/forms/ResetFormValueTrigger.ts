/*
 * Puts one named field back to its default when triggered. Without a name it does nothing, because
 * the action would then reset all fields.
 */
import { useActionCreator } from '@framework/cellary';
import { textBinding } from '@framework/data-binding/bindings';
import { FormReset } from './actions';
import { formTrigger } from './form-trigger';

export const ResetFormValueTrigger = formTrigger({ name: textBinding }, ({ name }: { name?: string }) => {
  const reset = useActionCreator(FormReset);
  return () => {
    if (name !== undefined) reset(name);
  };
});
