import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { CategoryList } from './CategoryList';
import { useCategory } from './use-category';
import { useOpenCategory } from './use-open-category';

/** All that the shop has, for a page that scrolls by itself. */
export function ShopMenu() {
  const openCategory = useOpenCategory();
  const menu = useCategory(STATIC_CATEGORY_ID.root);
  return <CategoryList {...menu} scrollEnabled={false} onNavigate={openCategory} />;
}
