/*
 * Shows one category as a screen, with a title bar, a promotion at the head and the list below it.
 * What `useCategory` returns is spread whole into the list, so its names have to match the list's
 * props.
 */
import { CategoryList } from '@src/widgets/categories/CategoryList';
import { useCategory } from '@src/widgets/categories/use-category';
import { useOpenCategory } from '@src/widgets/categories/use-open-category';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { TopBar } from '@src/widgets/frame/TopBar';
import { useScreenTitle } from '@src/widgets/frame/use-screen-title';
import { CategoryPromo } from './CategoryPromo';

interface CategoryProps {
  categoryId: string;
  title?: string;
  /** Opened from a carousel, whose categories all lead to products. */
  fromCarousel?: boolean;
}

export function Category({ categoryId, title, fromCarousel }: CategoryProps) {
  const openCategory = useOpenCategory({ fromCarousel });
  const shown = useCategory(categoryId);
  // A title that was passed along shows at once; without one there is none until the category is
  // known.
  const shownTitle = title ?? shown.category?.title;
  useScreenTitle(shownTitle);
  return (
    <ScreenWrapper needInSafeArea fixedComponentTop={<TopBar>{shownTitle}</TopBar>}>
      <CategoryList {...shown} ListHeaderComponent={CategoryPromo} onNavigate={openCategory} />
    </ScreenWrapper>
  );
}
