import { storePage } from '../store-pages.ts';
import { shopify } from '../stores.ts';

export const page = storePage(shopify);
