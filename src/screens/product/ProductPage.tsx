import { BreakpointProvider, ResponsiveView } from '@framework/responsive';
import { RestingView, useSettled } from '@platform/navigation';
import { shopPaths } from '@src/common/paths';
import { isAndroid, isIos } from '@src/common/platform-flags';
import { breakpointWidth, getImageHeight } from '@src/common/products';
import { env } from '@src/environment';
import { getCurrentRegion } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { Link } from '@src/widgets/buttons/Link';
import { belowFloatingBar } from '@src/widgets/frame/FloatingBar';
import { useOpen } from '@src/widgets/frame/use-open';
import { InfoButton } from '@src/widgets/products/InfoButton';
import {
  CAROUSEL_ITEM_BOTTOM_GAP,
  ResponsiveCarousel,
} from '@src/widgets/products/pictures/ResponsiveCarousel';
import { CustomReviews, ReviewType } from '@src/widgets/reviews/CustomReviews';
import { StylesByYouCarousel } from '@src/widgets/shelves/StylesByYouCarousel';
import { useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
} from 'react-native';
import { deliveryAndReturns } from './delivery-and-returns';
import { MainButton } from './MainButton';
import { belowHeader, PDPCustomHeader } from './PDPCustomHeader';
import { ProductOptions } from './ProductOptions';
import { ProductShelves } from './ProductShelves';
import { ProductSummary } from './ProductSummary';
import type { LoadedDetails } from './use-product-details';
import { WishlistButton } from './WishlistButton';

interface ProductPageProps {
  /** By which the page was opened. */
  id: string;
  details: LoadedDetails;
}

export function ProductPage({ id, details }: ProductPageProps) {
  const { product, offer } = details;
  const open = useOpen();
  const openPart = (part: string, data?: object) =>
    open(`${shopPaths.product}/${encodeURIComponent(id)}/${part}`, data);
  const openReviews = () => openPart('reviews');
  const isSettled = useSettled();

  const [scrollY] = useState(() => new Animated.Value(0));
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Browsers say of a page that has just been covered that it is at its top.
    if (nativeEvent.layoutMeasurement.height > 0) scrollY.setValue(nativeEvent.contentOffset.y);
  };

  return (
    <BreakpointProvider {...breakpointWidth}>
      <PDPCustomHeader
        scrollY={scrollY}
        handleIconLeftPress={details.handleBackPress}
        content={{
          // Android shares a text alone, which is the link.
          message: isAndroid ? undefined : product.title,
          title: product.title,
          url: `${env.app.desktopHost[getCurrentRegion()]}/${details.choice.id}.html`,
        }}
      />
      <ScrollView
        bounces={false}
        scrollEventThrottle={16}
        onScroll={follow}
        style={[belowFloatingBar, belowHeader]}
        contentContainerStyle={styles.content}
      >
        <ResponsiveView mdStyle={styles.columns} lgStyle={styles.wideColumns}>
          <ResponsiveCarousel
            items={details.images}
            style={styles.pictures}
            xsStyle={styles.picturesXs}
            mdStyle={styles.picturesMd}
            lgStyle={styles.picturesLg}
          />
          <ResponsiveView mdStyle={styles.column} lgStyle={styles.wideColumn}>
            <RestingView style={styles.inset}>
              <ProductSummary
                title={product.title}
                review={product.review}
                {...offer}
                onReviewsPress={openReviews}
              />
              <ProductOptions details={details} onSizeChartPress={() => openPart('sizeChart', { product })} />
              <WishlistButton
                isInWishlist={details.isInWishlist}
                onPress={details.handleProductWishlistPress}
              />
            </RestingView>
            <RestingView>
              {deliveryAndReturns.map((row) => (
                <InfoButton key={row.path} {...row} />
              ))}
              <ResponsiveView style={styles.inset} mdStyle={styles.hidden}>
                <Link
                  title={TLi18n.string(keys.pdp.description)}
                  titleStyle={styles.link}
                  closedIconImage={assetsImages.arrowRight}
                  onPress={() => openPart('description', { product })}
                />
                <CustomReviews
                  type={ReviewType.link}
                  reviewsCount={product.review?.summary?.reviewCount}
                  reviewsRating={product.review?.summary?.averageRating}
                  onPress={openReviews}
                />
              </ResponsiveView>
            </RestingView>
            <ResponsiveView mdStyle={styles.hidden}>
              <StylesByYouCarousel
                productId={id}
                handleUploadYourLookPress={details.handleUploadYourLookPress}
              />
            </ResponsiveView>
          </ResponsiveView>
        </ResponsiveView>
        {isSettled && <ProductShelves id={id} details={details} />}
      </ScrollView>
      <MainButton details={details} />
    </BreakpointProvider>
  );
}

const pictureHeight = (width: number) => getImageHeight(width) + CAROUSEL_ITEM_BOTTOM_GAP;

const styles = StyleSheet.create({
  // The main button covers none of it at the end.
  content: { paddingBottom: isIos ? 175 : 85 },
  columns: { flexDirection: 'row', marginHorizontal: 40 },
  wideColumns: { marginHorizontal: 80 },
  pictures: { marginBottom: 50 },
  picturesXs: { width: '100%', height: pictureHeight(breakpointWidth.sm) },
  picturesMd: { width: '66%', height: pictureHeight(breakpointWidth.md) },
  picturesLg: { width: '66%', height: pictureHeight(breakpointWidth.lg) },
  // Clear of the bar above.
  column: { flex: 1, marginLeft: 20, paddingTop: 100 },
  wideColumn: { marginLeft: 30 },
  inset: { marginHorizontal: 20 },
  hidden: { display: 'none' },
  link: { paddingVertical: 18 },
});
