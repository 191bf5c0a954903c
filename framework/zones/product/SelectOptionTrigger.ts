import { useActionCreator } from '@framework/cellary';
import { textBinding } from '@framework/data-binding/bindings';
import { trigger } from '@framework/zones/trigger';
import { ProductSelectOption } from './actions';

interface SelectOptionTriggerProps {
  /** The id of an option, such as "size". */
  name?: string;
  value?: string;
}

function useSelectOption({ name, value }: SelectOptionTriggerProps) {
  const selectOption = useActionCreator(ProductSelectOption);
  return () => {
    if (name === undefined)
      console.warn("BaseSelectOptionTrigger: Attempted to change option without 'name' prop set.");
    else selectOption(name, value);
  };
}

export const SelectOptionTrigger = trigger({ name: textBinding, value: textBinding }, useSelectOption);
