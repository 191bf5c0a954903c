import { storeProductPage } from '../store-pages.ts';
import { commercetools } from '../stores.ts';

export const page = storeProductPage(commercetools);
