import { useActionCreator } from '@framework/cellary';
import { useData } from '@framework/data-binding';
import { trigger } from '@framework/zones/trigger';
import { ProductIndexRemoveFilter } from './actions';

/** Stands in a repeater over the chosen values of a filter, and takes its own back. */
export const RemoveFilterTrigger = trigger({}, () => {
  const removeFilter = useActionCreator(ProductIndexRemoveFilter);
  const chosen = useData();
  return () => {
    if (typeof chosen === 'string') removeFilter(chosen);
  };
});
