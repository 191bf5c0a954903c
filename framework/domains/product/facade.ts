/*
 * Turns the state of the product domain into objects that a screen can read and call: the data as
 * it is kept, with the action creators replaced by commands bound to dispatch. A caller goes from
 * the domain to an instance and from there to a product or category. What can't be found comes
 * back as undefined, so callers chain with "?.".
 */
import { getDefaultedEntity } from '@framework/cellary';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { bindCommands, type Dispatch, makeFacade, makeView } from '@framework/domains/machinery/facade';
import { selectOptions } from './adaptors';
import type { CategoryDataState, ProductDataState, ProductInstanceState } from './records';

/**
 * The options are kept as an entity state but shown as a list, so selectOptions has to come after
 * the spread to replace them.
 */
const viewProduct = makeView((dispatch, data: ProductDataState) => {
  const { actionCreators, ...shown } = data;
  return { ...shown, options: selectOptions(data), ...bindCommands(dispatch, actionCreators) };
});

const viewCategory = makeView((dispatch, { actionCreators, ...data }: CategoryDataState) => ({
  ...data,
  ...bindCommands(dispatch, actionCreators),
}));

export const getProductData = (dispatch: Dispatch, instance: ProductInstanceState, productId?: string) =>
  viewProduct(dispatch, getDefaultedEntity(productId)(instance.products));

export const getCategoryData = (dispatch: Dispatch, instance: ProductInstanceState, categoryId?: string) =>
  viewCategory(dispatch, getDefaultedEntity(categoryId)(instance.categories));

export const makeProductFacade = <Root>(place: DomainPlace<Root, ProductInstanceState>) =>
  makeFacade(place, (dispatch, domain) => ({
    getProductInstance(instanceId?: string) {
      const instance = getDefaultedEntity(instanceId)(domain?.instances);
      return (
        instance && {
          instanceId: instance.instanceId,
          ...bindCommands(dispatch, instance.actionCreators),
          getProductData: (productId?: string) => getProductData(dispatch, instance, productId),
          // Without an id this is the root category, whereas getProductData leaves a missing id to
          // getDefaultedEntity.
          getCategoryData: (categoryId = STATIC_CATEGORY_ID.root) =>
            getCategoryData(dispatch, instance, categoryId),
        }
      );
    },
  }));
