/*
 * Sets or clears a filter value on a search's results.
 */
import { ofSearch } from './refined-lists';
import { refinementTrigger } from './refinement-trigger';

export const RefinementSearchTrigger = refinementTrigger(ofSearch);
