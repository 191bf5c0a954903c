/*
 * Replaces the category lookup of a commerce data source with one that reads the published
 * navigation. A call loads the navigation, builds a three-level tree from it, picks the root or
 * one category by id, and passes the normalized result through the middleware. A missing
 * navigation or an unknown id rejects the call.
 */
import { type CommerceDataSource, type Constructor, runMiddleware } from '@framework/commerce';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import {
  type CmsInstanceKeys,
  cmsNetwork,
  defaultInstanceKeys,
  fetchCmsNavigation,
} from '@framework/content-management/navigation';
import {
  type CmsCategory,
  findSubcategory,
  getCategoriesFromNavigation,
  normalizeCategory,
} from './cms-navigation';

interface CmsCategoriesOptions {
  cmsPropertyId: string;
  instanceKeys?: CmsInstanceKeys | null;
}

/** Takes the categories from the navigation that editors publish, instead of the shop's catalogue. */
export const CmsCategoriesMixin = <Base extends Constructor<CommerceDataSource>>(
  base: Base,
  { cmsPropertyId, instanceKeys }: CmsCategoriesOptions,
) =>
  class extends base {
    readonly cmsCategoriesNetwork = cmsNetwork(cmsPropertyId);
    readonly instanceKeys = instanceKeys ?? defaultInstanceKeys;

    // An own member, so that it also wins over the operations of classes that extend this one.
    fetchCategory = async (id?: string, query?: { id?: string }): Promise<CmsCategory> => {
      const navigation = await fetchCmsNavigation(this.cmsCategoriesNetwork);
      if (!navigation) throw new Error('Error fetching CMS navigation data in CmsCategoriesMixin');
      const categories = getCategoriesFromNavigation(navigation, this.instanceKeys);
      // The first argument wins, and an empty string counts as no id: `fetchCategory('', { id: 'a'
      // })` looks for `a`. With no id at all the root is made up here, with the whole tree below
      // it.
      const wanted = id || query?.id;
      const category = wanted
        ? findSubcategory(wanted, categories)
        : { id: STATIC_CATEGORY_ID.root, displayName: 'Root Category', categories };
      if (!category) throw new Error(`Error fetching category ${wanted} in CmsCategoriesMixin`);
      return runMiddleware(navigation, normalizeCategory(category), this.middleware?.fetchCategory);
    };
  };
