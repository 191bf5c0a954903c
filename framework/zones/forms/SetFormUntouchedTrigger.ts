/*
 * Takes the touched mark from the named field, or passes the missing name on so that each
 * registered field loses it.
 */
import { useActionCreator } from '@framework/cellary';
import { textBinding } from '@framework/data-binding/bindings';
import { FormUntouch } from './actions';
import { formTrigger } from './form-trigger';

/** Without a name it means all fields. */
export const SetFormUntouchedTrigger = formTrigger({ name: textBinding }, ({ name }: { name?: string }) => {
  const untouch = useActionCreator(FormUntouch);
  return () => untouch(name);
});
