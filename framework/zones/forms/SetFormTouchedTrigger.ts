/*
 * Marks the named field as touched, or passes the missing name on so that the store marks each
 * registered field.
 */
import { useActionCreator } from '@framework/cellary';
import { textBinding } from '@framework/data-binding/bindings';
import { FormTouch } from './actions';
import { formTrigger } from './form-trigger';

/** Without a name it means all fields. */
export const SetFormTouchedTrigger = formTrigger({ name: textBinding }, ({ name }: { name?: string }) => {
  const touch = useActionCreator(FormTouch);
  return () => touch(name);
});
