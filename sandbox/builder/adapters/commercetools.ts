import { storePage } from '../store-pages.ts';
import { commercetools } from '../stores.ts';

export const page = storePage(commercetools);
