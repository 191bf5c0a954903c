import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { CategoryList } from './CategoryList';
import { type ShownCategory, useCategory } from './use-category';
import { useOpenCategory } from './use-open-category';

/** All that the shop has, for a page that scrolls by itself. */
export function ShopMenu({ reload }: Pick<ShownCategory, 'reload'>) {
  const openCategory = useOpenCategory();
  const menu = useCategory(STATIC_CATEGORY_ID.root);
  return <CategoryList {...menu} reload={reload} scrollEnabled={false} onNavigate={openCategory} />;
}
