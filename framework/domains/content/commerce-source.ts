import type { CommerceDataSource, LayoutDataSource } from '@framework/commerce';
import { demand } from '@framework/domains/machinery/demand';
import type { ContentSource } from './records';

/** What editors have written for the builder's screens. Without a service that keeps it, the texts of the shop. */
export const createContentSource = (shop: CommerceDataSource, layouts?: LayoutDataSource): ContentSource => ({
  async fetchContentModelInstance(id) {
    if (layouts?.fetchContentModelData) return demand(layouts.fetchContentModelData(id));
    const texts = await shop.fetchContentResources?.([id]);
    return demand(texts?.[0]);
  },
  // A shop can't be asked for this.
  fetchAvailableContentModels: async ({ term = '' }) => demand(layouts?.fetchAvailableModels?.({ term })),
});
