/*
 * Shows a product page, or moves on to the gift card screen when the id is that of a gift card.
 * Product data from the opener is passed along as already known, and a wishlist row also as the
 * item being replaced.
 */
import { useNavigator, useRouteData, useRouteParams } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useProductScreenTrack } from '@src/analytics/screen-tracking';
import { logError } from '@src/common/log-error';
import { giftCardPaths } from '@src/common/paths';
import { isGiftCardProductId, isPhysicalGiftCardProductId } from '@src/common/products';
import { ProductDetails as ProductPage } from '@src/screens/product/ProductDetails';
import { useEffect } from 'react';

const screenName = screenLabels.product.screen;

/** The product that the path names. Gift cards are sold on a screen of their own. */
export function ProductDetails() {
  const { productId = '' } = useRouteParams();
  const { product, successRedirectFromWishList, item } = useRouteData();
  const navigator = useNavigator();
  // The row counts only when the visit came from the wishlist; otherwise nothing is replaced.
  const row = successRedirectFromWishList ? item : undefined;
  // A row of the wishlist is the whole product, but for its id.
  const known = product ?? (row && { ...row, id: productId });
  const isGiftCard = isGiftCardProductId(productId);
  // Navigation is a side effect, so it waits until after the render. It replaces this screen
  // rather than adding one on top.
  useEffect(() => {
    if (!isGiftCard) return;
    const data = { isPhysicalGiftCard: isPhysicalGiftCardProductId(productId) };
    navigator.replace(giftCardPaths.buyGiftCard, data).catch(logError);
  }, [isGiftCard, productId, navigator]);
  useProductScreenTrack({ screenName, productId });
  // Stays below the hooks, since React needs them called in the same order on each render. Nothing
  // is drawn while the replacement is under way.
  if (isGiftCard) return null;
  return (
    <TouchBoundary label={screenName}>
      <ProductPage id={productId} known={known} replaced={row} />
    </TouchBoundary>
  );
}
