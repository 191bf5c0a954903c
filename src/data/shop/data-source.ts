import { CommerceCloudDataSource } from '@framework/adapters/commerce-cloud';
import type { DemandwareConfig } from '@framework/adapters/commerce-cloud/demandware-base';
import type {
  ListDocument,
  SiteDocument,
  StoreDocument,
} from '@framework/adapters/commerce-cloud/mapping/documents';
import { path } from '@framework/adapters/paths';
import type { CommerceProductIndex, CommerceProductQuery, CommerceStore } from '@framework/commerce/records';
import type { NetworkResponse, RequestOptions } from '@framework/network';
import { addressOf, isSameOrigin } from '@src/common/same-origin';
import { env } from '@src/environment';
import { getCurrentRegion } from '@src/environment/regions';
import { AccountOperationsMixin } from './account-operations';
import { BasketOperationsMixin } from './basket-operations';
import { sfNormalizer } from './mapping';
import { SessionRecoveryMixin } from './session-recovery';

export { kErrorMessageNoData } from '@framework/adapters/commerce-cloud/current-cart-mixin';
export type { AccountDetailsEdit, NewAccount } from './account-operations';

/** Where the shopper looks for a store: around a place, or by postal code. */
export interface StoreFilters {
  latitude?: number;
  longitude?: number;
  postal_code?: string;
  max_distance?: number;
  /** "km" or "mi". */
  distance_unit?: string;
}

const SITE_PREFERENCE = 'axMiddlewareServerUtcOffset';

// A change of the device's country counts from the next start.
const ownEndpoint = env.app.dataSource[getCurrentRegion()].apiConfig.endpoint;

/** The retailer's shop. */
export class DataSource extends AccountOperationsMixin(
  BasketOperationsMixin(SessionRecoveryMixin(CommerceCloudDataSource)),
) {
  private readonly isOwnShop: boolean;

  constructor({ endpoint = '', ...config }: DemandwareConfig) {
    super({ ...config, endpoint: addressOf(endpoint)?.href ?? endpoint });
    this.isOwnShop = Boolean(config.networkClient) || isSameOrigin(endpoint, ownEndpoint);
  }

  /** An integration of the builder may name any host. What lets the app act for its shopper goes to their shop alone. */
  protected override async request<Data>(request: RequestOptions): Promise<NetworkResponse<Data>> {
    const isForEveryone = request.method === 'get' && !request.headers;
    if (!this.isOwnShop && !isForEveryone) throw 'Unauthorized';
    return super.request(request);
  }

  /** A search result that was opened like a category has its phrase in the category's place. */
  override fetchProductIndex({
    fromSearch,
    categoryId,
    ...query
  }: CommerceProductQuery): Promise<CommerceProductIndex> {
    return super.fetchProductIndex(fromSearch ? { ...query, keyword: categoryId } : { ...query, categoryId });
  }

  async getStores(filters?: StoreFilters): Promise<StoreDocument[]> {
    if (!filters) return [];
    const { latitude, longitude, postal_code, max_distance, distance_unit = 'km' } = filters;
    const region = getCurrentRegion();
    const { data } = await this.authRequest<ListDocument<StoreDocument>>('get', '/stores', {
      params: {
        client_id: env.app.dataSource[region].apiConfig.clientId,
        ...(max_distance && { max_distance, distance_unit }),
        postal_code,
        ...(latitude && longitude && { latitude, longitude }),
        country_code: region,
      },
    });
    return data.data ?? [];
  }

  async getSelectedStore(storeId: string): Promise<CommerceStore> {
    const { data } = await this.authRequest<StoreDocument>('get', path`/stores/${storeId}`);
    return sfNormalizer.normalizeBopisStore(data);
  }

  async getSiteData(): Promise<SiteDocument> {
    return (await this.authRequest<SiteDocument>('get', '/site')).data;
  }

  async getAllSiteData(): Promise<{ timeZoneOffset?: number }> {
    return { timeZoneOffset: (await this.getSiteData()).timezone_offset };
  }

  async getSitePreferences(): Promise<unknown> {
    const { data } = await this.authRequest<Record<string, unknown>>(
      'get',
      `/site_preferences/preference_groups/Integration_SV_AX/staging/preferences/${SITE_PREFERENCE}`,
      { params: { mask_passwords: true } },
    );
    return data[SITE_PREFERENCE];
  }
}
