import type { CommerceProduct } from '@framework/commerce/records';
import { mapEach } from '@framework/map-each';
import { TLNetwork } from '@framework/network';
import { logError } from '@src/common/log-error';
import { env } from '@src/environment';
import { commerceDataSource } from './shop/instances';

interface RecommendationQuery {
  /** One of the recommenders that the retailer has set up at the service. */
  name?: string;
  /** The product that the others should go with. */
  id?: string;
}

const network = new TLNetwork(env.app.einstein);

/** The service that knows what shoppers like. It only names the products; the shop describes them. */
export const einsteinDataSource = {
  /** None when anything fails: a screen is complete without them. */
  async fetchCompleteTheLookProducts({
    name = 'complete-the-set',
    id = '',
  }: RecommendationQuery): Promise<CommerceProduct[]> {
    try {
      const products = [{ id, sku: '', altId: '', altIdType: '' }];
      const { data } = await network.post<{ recs: { id: string }[] }>(name, { products });
      return await commerceDataSource.fetchProducts(mapEach(data.recs, (recommended) => recommended.id));
    } catch (error) {
      logError(error);
      return [];
    }
  },
};
