import { useNavigator } from '@framework/app-shell/router';
import { ROOT_CATEGORY } from '@src/store/catalogue/selectors';
import { CategoryList } from './CategoryList';
import { openCategory } from './open-category';
import { useCategory } from './use-category';

/** All that the shop has, for a page that scrolls by itself. */
export function ShopMenu() {
  const navigator = useNavigator();
  const menu = useCategory(ROOT_CATEGORY);
  return (
    <CategoryList
      {...menu}
      scrollEnabled={false}
      onNavigate={(category) => openCategory(navigator, category)}
    />
  );
}
