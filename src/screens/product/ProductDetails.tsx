import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { TopBar } from '@src/widgets/frame/TopBar';
import { PDPGhost } from './PDPGhost';
import { ProductPage } from './ProductPage';
import { type OpenedProduct, useProductDetails } from './use-product-details';

/** The page of a product, in whatever state it is. */
export function ProductDetails(opened: OpenedProduct) {
  const details = useProductDetails(opened);
  const { product, offer, hasFailed, retry } = details;
  if (product && offer) return <ProductPage id={opened.id} details={{ ...details, product, offer }} />;
  if (!hasFailed) return <PDPGhost />;
  return (
    <ScreenWrapper needInSafeArea fixedComponentTop={<TopBar />}>
      <ScreenFailure retry={retry} />
    </ScreenWrapper>
  );
}
