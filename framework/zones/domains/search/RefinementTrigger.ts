/*
 * Sets or clears a filter value on a product listing.
 */
import { ofListing } from './refined-lists';
import { refinementTrigger } from './refinement-trigger';

export const RefinementTrigger = refinementTrigger(ofListing);
