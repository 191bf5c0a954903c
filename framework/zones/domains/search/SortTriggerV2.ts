/*
 * Applies a sorting option to a product listing.
 */
import { ofListing } from './refined-lists';
import { sortTrigger } from './sort-trigger';

export const SortTriggerV2 = sortTrigger(ofListing);
