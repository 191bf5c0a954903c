import { useRouteData, useRouteParams } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { isString } from '@src/common/values';
import { Category as CategoryScreen } from '@src/screens/categories/Category';
import { ROOT_CATEGORY } from '@src/store/catalogue/selectors';
import { PortalFrame } from './PortalFrame';

export function Category() {
  const { categoryId = ROOT_CATEGORY } = useRouteParams();
  const { categoryId: wantedId, title, fromCarousel } = useRouteData();
  return (
    <PortalFrame screenName={screenLabels.shop.category}>
      <CategoryScreen
        categoryId={isString(wantedId) ? wantedId : categoryId}
        title={isString(title) ? title : undefined}
        fromCarousel={Boolean(fromCarousel)}
      />
    </PortalFrame>
  );
}
