/*
 * Keeps the results of category requests by id. It starts with no entry at all, so a reader has to
 * expect none for a category that hasn't been asked for.
 */
import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceCategory } from '@framework/commerce/records';
import { categoryActions } from '../action-types';
import type { ResultsById } from '../api-result';
import { mappedAsyncReducer } from '../result-reducers';

export interface CategorySlice {
  data: ResultsById<CommerceCategory>;
}

export const category = mapReducersArray<CategorySlice>([mappedAsyncReducer(categoryActions.get, 'data')], {
  data: {},
});
