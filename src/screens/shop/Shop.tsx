import { useNavigator } from '@framework/app-shell/router';
import { ROOT_CATEGORY } from '@src/store/catalogue/selectors';
import { CategoryList } from '@src/widgets/categories/CategoryList';
import { openCategory } from '@src/widgets/categories/open-category';
import { useCategory } from '@src/widgets/categories/use-category';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { SearchHeader } from './SearchHeader';

/** The first screen of the Shop tab: a way into the search over the shop's menu. */
export function Shop() {
  const navigator = useNavigator();
  const menu = useCategory(ROOT_CATEGORY);
  return (
    <ScreenWrapper needInSafeArea fixedComponentTop={<SearchHeader />}>
      <CategoryList {...menu} onNavigate={(category) => openCategory(navigator, category)} />
    </ScreenWrapper>
  );
}
