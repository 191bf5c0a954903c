import { storeProductPage } from '../store-pages.ts';
import { shopify } from '../stores.ts';

export const page = storeProductPage(shopify);
