/*
 * Gives the stores found, or one shared empty list that stays the same between calls.
 */
import type { CommerceStore } from '@framework/commerce/records';
import type { BopisSlice } from './slice';

const noStores: CommerceStore[] = [];

export const storesSelector = (state: { bopis: BopisSlice }) => state.bopis.data.value ?? noStores;
