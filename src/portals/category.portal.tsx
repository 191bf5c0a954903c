/*
 * Shows a category, chosen from the route data or else from the path.
 */
import { useRouteData, useRouteParams } from '@framework/app-shell/router';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { screenLabels } from '@src/analytics/screen-labels';
import { isString } from '@src/common/values';
import { Category as CategoryScreen } from '@src/screens/categories/Category';
import { PortalFrame } from './PortalFrame';

export function Category() {
  // A string id in the route data wins over the one in the path, and the root category serves when
  // neither is given. Values of another type are ignored.
  const { categoryId = STATIC_CATEGORY_ID.root } = useRouteParams();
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
