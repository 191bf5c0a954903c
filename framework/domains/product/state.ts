/*
 * Builds the first state of an instance, a product and a category. Each gets its action creators
 * here, bound to its ids and source for as long as the entry exists, and starts without data.
 */
import { EMPTY_ENTITY_STATE } from '@framework/cellary';
import { createIdleState } from '@framework/cellary/async';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import {
  type CategoryParameters,
  createCategoryActionCreators,
  createProductDataActionCreators,
  createProductInstanceActionCreators,
  type ProductParameters,
} from './commands';
import type { CategoryDataState, ProductDataState, ProductInstanceState, ProductSource } from './records';

export const createInstanceInitialState = (
  context: InstanceContext<ProductSource>,
): ProductInstanceState => ({
  instanceId: context.instanceId,
  implementationName: context.implementationName,
  actionCreators: createProductInstanceActionCreators(context),
  products: EMPTY_ENTITY_STATE,
  categories: EMPTY_ENTITY_STATE,
});

/**
 * Title, images and prices are left out until the first successful fetch, so a view has to cope
 * with their absence. Options are empty rather than absent.
 */
export const createProductDataInitialState = (parameters: ProductParameters): ProductDataState => ({
  productId: parameters.productId,
  actionCreators: createProductDataActionCreators(parameters),
  product: createIdleState(),
  options: EMPTY_ENTITY_STATE,
});

/**
 * Nothing is fetched by adding a category; it stays idle until its own fetchCategory is
 * dispatched.
 */
export const createCategoryInitialState = (parameters: CategoryParameters): CategoryDataState => ({
  categoryId: parameters.categoryId,
  actionCreators: createCategoryActionCreators(parameters),
  category: createIdleState(),
});
