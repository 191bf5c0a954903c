import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import {
  bindCommands,
  type Dispatch,
  getDefaultedEntity,
  makeFacade,
} from '@framework/domains/machinery/facade';
import { selectOptions } from './adaptors';
import type { ProductInstanceState } from './records';

export function getProductData(dispatch: Dispatch, instance: ProductInstanceState, productId?: string) {
  const data = getDefaultedEntity(productId)(instance.products);
  if (!data) return undefined;
  const { actionCreators, ...shown } = data;
  return { ...shown, options: selectOptions(data), ...bindCommands(dispatch, actionCreators) };
}

export function getCategoryData(dispatch: Dispatch, instance: ProductInstanceState, categoryId?: string) {
  const data = getDefaultedEntity(categoryId)(instance.categories);
  if (!data) return undefined;
  const { actionCreators, ...shown } = data;
  return { ...shown, ...bindCommands(dispatch, actionCreators) };
}

export const makeProductFacade = <Root>(place: DomainPlace<Root, ProductInstanceState>) =>
  makeFacade(place, (dispatch, domain) => ({
    getProductInstance(instanceId?: string) {
      const instance = getDefaultedEntity(instanceId)(domain?.instances);
      return (
        instance && {
          instanceId: instance.instanceId,
          ...bindCommands(dispatch, instance.actionCreators),
          getProductData: (productId?: string) => getProductData(dispatch, instance, productId),
          getCategoryData: (categoryId = STATIC_CATEGORY_ID.root) =>
            getCategoryData(dispatch, instance, categoryId),
        }
      );
    },
  }));
