import { useRouteData, useRouteParams } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { isString } from '@src/common/values';
import { Category as CategoryScreen } from '@src/screens/categories/Category';
import { ROOT_CATEGORY } from '@src/store/catalogue/selectors';

const screenName = screenLabels.shop.category;

export function Category() {
  const { categoryId = ROOT_CATEGORY } = useRouteParams();
  const { categoryId: wantedId, title, fromCarousel } = useRouteData();
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <CategoryScreen
        categoryId={isString(wantedId) ? wantedId : categoryId}
        title={isString(title) ? title : undefined}
        fromCarousel={Boolean(fromCarousel)}
      />
    </TouchBoundary>
  );
}
