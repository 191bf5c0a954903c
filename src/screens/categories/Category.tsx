import { useNavigator } from '@framework/app-shell/router';
import { CategoryList } from '@src/widgets/categories/CategoryList';
import { openCategory } from '@src/widgets/categories/open-category';
import { useCategory } from '@src/widgets/categories/use-category';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { TopBar } from '@src/widgets/frame/TopBar';
import { CategoryPromo } from './CategoryPromo';

interface CategoryProps {
  categoryId: string;
  title?: string;
  /** Opened from a carousel, whose categories all lead to products. */
  fromCarousel?: boolean;
}

export function Category({ categoryId, title, fromCarousel }: CategoryProps) {
  const navigator = useNavigator();
  const shown = useCategory(categoryId);
  return (
    <ScreenWrapper needInSafeArea fixedComponentTop={<TopBar>{title ?? shown.category?.title}</TopBar>}>
      <CategoryList
        {...shown}
        ListHeaderComponent={CategoryPromo}
        onNavigate={(category) => openCategory(navigator, category, fromCarousel)}
      />
    </ScreenWrapper>
  );
}
