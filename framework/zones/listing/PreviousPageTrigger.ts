/*
 * Makes a trigger that turns the listing back by one page, debounced like its counterpart but with
 * a single action per press.
 */
import { useActionCreator } from '@framework/cellary';
import { trigger } from '@framework/zones/trigger';
import { ProductIndexPreviousPage } from './actions';
import type { PageTriggerProps } from './NextPageTrigger';
import { useDebounce } from './use-debounce';

export const PreviousPageTrigger = trigger({}, ({ debounceInterval }: PageTriggerProps) =>
  useDebounce(useActionCreator(ProductIndexPreviousPage), debounceInterval),
);
