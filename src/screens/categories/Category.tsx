import { useNavigator } from '@framework/app-shell/router';
import { ScreenWrapper } from '@src/widgets/ScreenWrapper';
import { TopBar } from '@src/widgets/TopBar';
import { CategoryList } from './CategoryList';
import { CategoryPromo } from './CategoryPromo';
import { openCategory } from './open-category';
import { useCategory } from './use-category';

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
