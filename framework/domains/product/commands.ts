/*
 * Makes the actions of the product domain on three levels: an instance, one product in it, and one
 * category in it. Each set of creators is made for given ids, which go into the metadata of its
 * actions. Most payloads also carry the data source, so whoever handles them can call it without
 * looking it up in the state. The specifiers at the end are the same sets made from ids alone, for
 * matching.
 */
import { createActionCreator } from '@framework/cellary';
import type { QueryRecord } from '@framework/commerce';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { specifiersOf } from '@framework/domains/machinery/commands';
import type { ProductSource } from './records';

interface InstanceParameters {
  instanceId: string;
  instance: ProductSource;
}

export interface ProductParameters extends InstanceParameters {
  productId: string;
}

export interface CategoryParameters extends InstanceParameters {
  categoryId: string;
}

export interface CategoryQuery extends CategoryParameters {
  query?: QueryRecord;
}

export function createProductInstanceActionCreators({ instanceId, instance }: InstanceParameters) {
  const metadata = { instanceId };
  return {
    addProductData: createActionCreator({
      actionKey: 'product:instance:addProductData',
      metadata,
      // The payload has all that createProductDataActionCreators takes, so the commands of the
      // added product can be made from it.
      callback: (productId: string): ProductParameters => ({ instanceId, productId, instance }),
    }),
    removeProductData: createActionCreator({
      actionKey: 'product:instance:removeProductData',
      metadata,
      // Removal needs the ids only, so no data source goes along.
      callback: (productId: string) => ({ instanceId, productId }),
    }),
    addCategory: createActionCreator({
      actionKey: 'product:instance:addCategoryData',
      metadata,
      // The default holds for a missing id or undefined, not for null. So addCategory() adds the
      // root category.
      callback: (categoryId: string = STATIC_CATEGORY_ID.root): CategoryParameters => ({
        instanceId,
        categoryId,
        instance,
      }),
    }),
    removeCategory: createActionCreator({
      actionKey: 'product:instance:removeCategoryData',
      metadata,
      // Must keep the same default as addCategory, or a removal without an id would miss the
      // category that was added without one.
      callback: (categoryId: string = STATIC_CATEGORY_ID.root) => ({ instanceId, categoryId }),
    }),
  };
}

export function createProductDataActionCreators(parameters: ProductParameters) {
  const { instanceId, productId } = parameters;
  const metadata = { instanceId, productId };
  return {
    fetchProduct: createActionCreator({
      actionKey: 'product:data:fetchProduct',
      metadata,
      // The payload is a tuple with one element, unlike the plain object of selectOption, so
      // handlers must unpack it.
      callback: (): [ProductParameters] => [parameters],
    }),
    selectOption: createActionCreator({
      actionKey: 'product:data:selectOption',
      metadata,
      // The value may be left out, and handlers must then expect undefined as optionValue.
      callback: (optionId: string, optionValue?: string) => ({ ...parameters, optionId, optionValue }),
    }),
    resetOptions: createActionCreator({
      actionKey: 'product:data:resetOptions',
      metadata,
      callback: (): [ProductParameters] => [parameters],
    }),
  };
}

export function createCategoryActionCreators(parameters: CategoryParameters) {
  const { instanceId, categoryId } = parameters;
  return {
    fetchCategory: createActionCreator({
      actionKey: 'product:category:fetchCategory',
      metadata: { instanceId, categoryId },
      // The query is optional and travels beside the ids. It isn't in the metadata, so requests
      // for one category with different queries match alike.
      callback: (query?: QueryRecord): [CategoryQuery] => [{ ...parameters, query }],
    }),
  };
}

export const createProductInstanceActionSpecifiers = specifiersOf(createProductInstanceActionCreators);
export const createProductDataActionSpecifiers = specifiersOf(createProductDataActionCreators);
export const createCategoryActionSpecifiers = specifiersOf(createCategoryActionCreators);
