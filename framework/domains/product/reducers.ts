/*
 * Computes the next state of the product domain. Actions are routed by the ids they carry to the
 * reducer of a category, a product or an instance, and a shared domain reducer looks after the
 * instances themselves. For a product, the answer of a fetch is stored first, and the options and
 * display fields are then derived from it.
 */
import { type ActionReducer, combineActionReducers, matches, on, withLens } from '@framework/cellary';
import { commandsOf } from '@framework/domains/machinery/commands';
import { createDomainReducer } from '@framework/domains/machinery/domain-reducer';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { routeByIds } from '@framework/domains/machinery/route-by-ids';
import {
  type CategoryPlace,
  createCategoryAdaptor,
  createCategoryDataAdaptor,
  createOptionsAdapter,
  createProductAdaptor,
  createProductDataAdaptor,
  type InstancePlace,
  type ProductPlace,
  productDataLens,
  selectOptions,
} from './adaptors';
import { createProductDataActionSpecifiers, createProductInstanceActionSpecifiers } from './commands';
import { chooseOption, type ProductChoice, presentProduct } from './options';
import type { DomainProduct, ProductDataState, ProductInstanceState, ProductSource } from './records';
import {
  createCategoryInitialState,
  createInstanceInitialState,
  createProductDataInitialState,
} from './state';

/** Keeps the options and what is shown in step with the product and with what the shopper chooses. */
export function createProductReducer<Root>(place: ProductPlace<Root>): ActionReducer<Root> {
  // The specifiers are made for this place, so that a choice for one product isn't taken for that
  // of another.
  const { selectOption, resetOptions } = createProductDataActionSpecifiers(place);
  const { actionCreators, combinedReducer } = createProductAdaptor(place);
  const { setAll } = createOptionsAdapter(place).reducers;

  // Makes a reducer for this product's entry out of a function that works out the choice. The
  // entry is returned as it is when it doesn't exist, has no payload yet, or the function gives
  // nothing.
  const show = (choose: (data: ProductDataState, product: DomainProduct) => ProductChoice | undefined) =>
    withLens(productDataLens(place))((data) => {
      const choice = data?.product.payload && choose(data, data.product.payload);
      // The choice holds its options as a list, so the entity state has to be written after the
      // spread. A selectedVariant that is undefined in the choice also overwrites the former one,
      // which is how a reset clears it.
      return choice ? { ...data, ...choice, options: setAll(choice.options)(data.options) } : data;
    });
  // Derives everything from the payload and ignores what was chosen, so a successful fetch drops
  // the shopper's choice just as a reset does.
  const showAsItCame = () => show((_, product) => presentProduct(product));

  // The combined reducer has to come first: it stores the payload that showAsItCame reads on the
  // same succeed action. The other way round, the options would be those of the former answer.
  return combineActionReducers(
    combinedReducer,
    on(matches(actionCreators.succeed), showAsItCame),
    on(matches(resetOptions), showAsItCame),
    on(matches(selectOption), ({ payload: { optionId, optionValue } }) =>
      show((data, product) => chooseOption(product, selectOptions(data), optionId, optionValue)),
    ),
  );
}

/**
 * Nothing is derived from a category, so the async reducer is enough.
 */
export const createCategoryReducer = <Root>(place: CategoryPlace<Root>): ActionReducer<Root> =>
  createCategoryAdaptor(place).combinedReducer;

/** Lets the products and categories of an instance come and go. */
export function createProductInstanceReducer<Root>(place: InstancePlace<Root>): ActionReducer<Root> {
  const commands = createProductInstanceActionSpecifiers(place);
  const products = createProductDataAdaptor(place).lensedReducers;
  const categories = createCategoryDataAdaptor(place).lensedReducers;
  // The payload of an add command is all that the new entry is built from, its action creators
  // included. Removal needs the id alone and takes the entry's data with it.
  return combineActionReducers(
    on(matches(commands.addProductData), ({ payload }) =>
      products.addOne(createProductDataInitialState(payload)),
    ),
    on(matches(commands.removeProductData), ({ payload }) => products.removeOne(payload.productId)),
    on(matches(commands.addCategory), ({ payload }) =>
      categories.addOne(createCategoryInitialState(payload)),
    ),
    on(matches(commands.removeCategory), ({ payload }) => categories.removeOne(payload.categoryId)),
  );
}

/**
 * The ids name the place that a reducer is made for, from the most specific to the whole domain.
 * An instance is created with createInstanceInitialState, so it starts without products and
 * categories.
 */
export const createProductDomainReducer = <Root>({
  lens,
}: DomainPlace<Root, ProductInstanceState>): ActionReducer<Root> =>
  combineActionReducers(
    routeByIds(['instanceId', 'categoryId'], (ids) => createCategoryReducer({ lens, ...ids })),
    routeByIds(['instanceId', 'productId'], (ids) => createProductReducer({ lens, ...ids })),
    routeByIds(['instanceId'], (ids) => createProductInstanceReducer({ lens, ...ids })),
    createDomainReducer({ ...commandsOf<ProductSource>('product'), lens, createInstanceInitialState }),
  );
