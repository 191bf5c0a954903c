/*
 * Describes what the product domain holds and what it asks of a shop. The shop's records are
 * reshaped into domain records, a source delivers those, and the state keeps them per instance, in
 * entities of products and of categories. Next to the data, each level of state carries the action
 * creators that are bound to it.
 */
import type { EntityState } from '@framework/cellary';
import type { AsyncState } from '@framework/cellary/async';
import type { QueryRecord } from '@framework/commerce';
import type {
  CommerceCategory,
  CommerceOption,
  CommerceOptionValue,
  CommerceProduct,
  CommerceVariant,
} from '@framework/commerce/records';
import {
  createDomainInitialState,
  type DomainState,
  type InstanceState,
} from '@framework/domains/machinery/domain-state';
import type { ToldByService } from '@framework/domains/machinery/told-by-service';
import type {
  createCategoryActionCreators,
  createProductDataActionCreators,
  createProductInstanceActionCreators,
} from './commands';

/**
 * A shop may mark values as selected. The mark counts for a product with several variants; with a
 * single one it is replaced by that variant's values.
 */
export interface DomainOption extends Omit<CommerceOption, 'values'> {
  values: Array<CommerceOptionValue & { isSelected?: boolean }>;
}

/**
 * A shop's list such as [{ name: 'size', value: 'S' }] becomes { size: { value: 'S' } }. If a name
 * occurs twice, the last value wins.
 */
export interface DomainVariant extends Omit<CommerceVariant, 'optionValues'> {
  /** By the option's id. */
  optionValues: Record<string, { value: string }>;
}

export interface DomainProduct extends Omit<CommerceProduct, 'options' | 'variants'>, ToldByService {
  options?: DomainOption[];
  /**
   * Absent and empty differ: without variants a choice changes nothing, while with an empty list
   * it is marked but no value is selectable.
   */
  variants?: DomainVariant[];
}

export type DomainCategory = CommerceCategory & ToldByService;

/** Where the domain has its products and categories from. */
export interface ProductSource {
  /**
   * A rejected promise is how a source reports failure; the effect turns it into text for the
   * state.
   */
  fetchProduct(request: { id: string }): Promise<DomainProduct>;
  fetchCategory(request: { id: string; query?: QueryRecord }): Promise<DomainCategory>;
}

export interface SelectableOption extends Omit<DomainOption, 'values'> {
  values: Array<
    DomainOption['values'][number] & {
      optionId: string;
      /** Whether it leads to something that can be ordered, with what else is chosen. */
      isSelectable?: boolean;
    }
  >;
}

/** What is shown of a product: its own, or that of the variant which the shopper has chosen. */
export type DisplayFields = Partial<Pick<DomainProduct, 'title' | 'images' | 'price' | 'originalPrice'>>;

/**
 * The display fields are derived from the product and the chosen variant and are written anew with
 * each choice, so they aren't the place to keep anything else.
 */
export interface ProductDataState extends DisplayFields {
  readonly productId: string;
  readonly actionCreators: ReturnType<typeof createProductDataActionCreators>;
  readonly product: AsyncState<DomainProduct>;
  /**
   * Kept apart from the options in the product's payload, which stay as they came, so that a reset
   * can start from them again.
   */
  readonly options: EntityState<SelectableOption>;
  /**
   * Absent until the chosen values match a variant in all of its options.
   */
  readonly selectedVariant?: DomainVariant;
}

export interface CategoryDataState {
  readonly categoryId: string;
  readonly actionCreators: ReturnType<typeof createCategoryActionCreators>;
  readonly category: AsyncState<DomainCategory>;
}

export interface ProductInstanceState extends InstanceState {
  readonly actionCreators: ReturnType<typeof createProductInstanceActionCreators>;
  readonly products: EntityState<ProductDataState>;
  readonly categories: EntityState<CategoryDataState>;
}

export const productDomainInitialState: DomainState<ProductInstanceState> =
  createDomainInitialState('product');
