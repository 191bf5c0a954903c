/*
 * Keeps the results of category requests by id, starting with none; a single reducer, built from
 * the action types of the get request, does all the writing.
 */
import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceCategory } from '@framework/commerce/records';
import { categoryActions } from '@src/store/requests/action-types';
import type { ResultsById } from '@src/store/requests/api-result';
import { mappedAsyncReducer } from '@src/store/requests/result-reducers';

export interface CategorySlice {
  data: ResultsById<CommerceCategory>;
}

export const category = mapReducersArray<CategorySlice>([mappedAsyncReducer(categoryActions.get, 'data')], {
  data: {},
});
