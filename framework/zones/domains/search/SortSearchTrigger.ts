/*
 * Applies a sorting option to a search's results.
 */
import { ofSearch } from './refined-lists';
import { sortTrigger } from './sort-trigger';

export const SortSearchTrigger = sortTrigger(ofSearch);
