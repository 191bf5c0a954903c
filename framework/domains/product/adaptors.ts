/*
 * Says where the product domain keeps its records, and makes the adaptors that read and change
 * them. Every path starts at the domain's lens and goes through the instance to its products or
 * categories, then on to a single record. The place types grow in the same way, from the instance
 * to one product or one category, so a place that names a product also serves where only the
 * instance is asked for.
 */
import { createEntityAdaptor, createLens, defaultIdSelector, makeSelectAll } from '@framework/cellary';
import { createAsyncAdaptor } from '@framework/cellary/async';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import type { CategoryDataState, ProductDataState, ProductInstanceState } from './records';

export interface InstancePlace<Root> extends DomainPlace<Root, ProductInstanceState> {
  readonly instanceId: string;
}

export interface ProductPlace<Root> extends InstancePlace<Root> {
  readonly productId: string;
}

export interface CategoryPlace<Root> extends InstancePlace<Root> {
  readonly categoryId: string;
}

/**
 * Works on all products of one instance. They are keyed by productId, and productDataLens relies
 * on that key to find one of them.
 */
export const createProductDataAdaptor = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
  createEntityAdaptor({
    idSelector: ({ productId }: ProductDataState) => productId,
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'products'),
  });

/**
 * For instance 'a' and product 'p1' this leads to instances.entities.a.products.entities.p1 within
 * the domain.
 */
export const productDataLens = <Root>({ lens, instanceId, productId }: ProductPlace<Root>) =>
  lens.extendWithPath('instances', 'entities', instanceId, 'products', 'entities', productId);

/**
 * The action key is the same for all products, so the metadata tells them apart. It must name the
 * same ids as the lens.
 */
export const createProductAdaptor = <Root>(place: ProductPlace<Root>) =>
  createAsyncAdaptor({
    actionKey: 'product:data:product.async',
    metadata: { instanceId: place.instanceId, productId: place.productId },
    lens: productDataLens(place).extendWithPath('product'),
  });

/**
 * The options lie inside the record of their product, so they go when that record is removed.
 */
export const createOptionsAdapter = <Root>(place: ProductPlace<Root>) =>
  createEntityAdaptor({
    idSelector: defaultIdSelector,
    lens: productDataLens(place).extendWithPath('options'),
  });

/** In the order of the product. */
export const selectOptions = makeSelectAll(createLens<ProductDataState>().fromPath('options'));

export const createCategoryDataAdaptor = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
  createEntityAdaptor({
    idSelector: ({ categoryId }: CategoryDataState) => categoryId,
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'categories'),
  });

export const createCategoryAdaptor = <Root>({ lens, instanceId, categoryId }: CategoryPlace<Root>) =>
  createAsyncAdaptor({
    actionKey: 'product:categoryData:category.async',
    metadata: { instanceId, categoryId },
    lens: lens.extendWithPath(
      'instances',
      'entities',
      instanceId,
      'categories',
      'entities',
      categoryId,
      'category',
    ),
  });
