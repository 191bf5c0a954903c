import { useNavigator } from '@framework/app-shell/router';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { CategoryList } from './CategoryList';
import { openCategory } from './open-category';
import { useCategory } from './use-category';

/** All that the shop has, for a page that scrolls by itself. */
export function ShopMenu() {
  const navigator = useNavigator();
  const menu = useCategory(STATIC_CATEGORY_ID.root);
  return (
    <CategoryList
      {...menu}
      scrollEnabled={false}
      onNavigate={(category) => openCategory(navigator, category)}
    />
  );
}
