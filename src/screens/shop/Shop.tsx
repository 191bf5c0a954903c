import { useNavigator } from '@framework/app-shell/router';
import { ROOT_CATEGORY } from '@src/store/catalogue/selectors';
import { ScreenWrapper } from '@src/widgets/ScreenWrapper';
import { CategoryList } from '../categories/CategoryList';
import { openCategory } from '../categories/open-category';
import { useCategory } from '../categories/use-category';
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
