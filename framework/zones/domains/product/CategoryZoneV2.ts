/*
 * Publishes one category and uses its child categories as the list to repeat over. The id comes
 * from the page or its default, the product domain gives the data kept for that id, and useWanted
 * adds or loads the category when it is missing or idle. Status, value and list are then derived
 * from the same record, so they change together.
 */
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { numberBinding, textBinding } from '@framework/data-binding/bindings';
import { useProduct } from '@framework/domains/product';
import { getZoneId } from '@framework/zones/domains/get-zone-id';
import { useWanted } from '@framework/zones/domains/use-wanted';
import { emptyArray } from '@framework/zones/iterable';
import { zone } from '@framework/zones/zone';
import { useMemo } from 'react';

interface CategoryZoneProps {
  instanceId?: string;
  categoryId?: string;
  /** For a page that names none. Without either, it is the whole catalogue. */
  categoryDefaultId?: string;
  page?: number;
  limit?: number;
  /** How deep the categories in it are told. */
  levels?: number;
}

const bindings = {
  categoryId: textBinding,
  categoryDefaultId: textBinding,
  page: numberBinding,
  limit: numberBinding,
  levels: numberBinding,
};

/** Publishes a category, and those in it for repeaters. */
export const CategoryZoneV2 = zone(
  bindings,
  ({ instanceId, categoryId, categoryDefaultId, page, limit, levels }: CategoryZoneProps) => {
    // Stays undefined when neither id is set or both are empty. The published value then has no
    // id, while useWanted below is given the root id, since it asks for nothing without one.
    const id = getZoneId(categoryId, categoryDefaultId);
    const instance = useProduct().getProductInstance(instanceId);
    const data = instance?.getCategoryData(id);
    useWanted({
      id: id ?? STATIC_CATEGORY_ID.root,
      record: data?.category,
      add: instance?.addCategory,
      // Runs when the record is idle. A new page, limit or level count alone doesn't load a
      // category again that is there already.
      load: () => data?.fetchCategory({ page, limit, levels }),
    });
    // Until the domain has a record, the zone counts as loading and has no category, so the list
    // is the shared empty array.
    const { status = 'loading', payload: category } = data?.category ?? {};
    const value = useMemo(() => ({ category, id, rawResponse: category?.rawResponse }), [category, id]);
    return {
      state: status,
      tags: ['CategoryZone', 'success'],
      value,
      list: category?.categories ?? emptyArray,
    };
  },
);
