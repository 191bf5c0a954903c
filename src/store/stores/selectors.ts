import type { CommerceStore } from '@framework/commerce/records';
import type { AppStoreState } from '../reducers';

const noStores: CommerceStore[] = [];

export const storesSelector = (state: Pick<AppStoreState, 'bopis'>) => state.bopis.data.value ?? noStores;
