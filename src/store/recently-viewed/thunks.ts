import type { CommerceCurrency, CommerceProduct } from '@framework/commerce/records';
import { TaskQueue } from '@framework/task-queue';
import { getItem, setItem } from '@platform/storage';
import { isString } from '@src/common/values';
import { recentlyViewedActions } from '@src/store/requests/action-types';
import { attempted } from '@src/store/requests/report';
import Decimal from 'decimal.js';

const KEY = 'RECENTLY_VIEWED_ITEMS';
const MOST = 10;

/** A product that is added while another one is being written must not be lost. */
const turns = new TaskQueue();

/** An amount of money is kept as text. */
const revive = (_key: string, value: Partial<CommerceCurrency> | null) =>
  value?.currencyCode !== undefined && value.value ? { ...value, value: new Decimal(value.value) } : value;

const isProduct = (value: Partial<CommerceProduct> | null) => isString(value?.id);

async function read(): Promise<CommerceProduct[]> {
  try {
    const products: unknown = JSON.parse((await getItem(KEY)) ?? '[]', revive);
    if (Array.isArray(products) && products.every(isProduct)) return products;
    console.warn('The recently viewed products are no products');
  } catch (error) {
    console.warn(error);
  }
  return [];
}

/** The bag opens the page of a size, which is that of its colour to the shopper. */
const pageOf = ({ productIdColor, id }: CommerceProduct) => productIdColor || id;

async function add(product: CommerceProduct): Promise<CommerceProduct[]> {
  const others = (await read()).filter((other) => pageOf(other) !== pageOf(product));
  const products = [product, ...others].slice(0, MOST);
  await setItem(KEY, JSON.stringify(products));
  return products;
}

export const loadRecentlyViewed = attempted(recentlyViewedActions.load, () => turns.run(read));

export const addRecentlyViewed = attempted(recentlyViewedActions.add, (product: CommerceProduct) =>
  turns.run(() => add(product)),
);
