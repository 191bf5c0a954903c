import type { CommerceProduct, CommerceProductIndex, ReviewSummary } from '@framework/commerce/records';
import type { ReviewDataSource } from '@framework/commerce/review-data-source';
import type { CommerceDataProps } from '@framework/commerce/use-commerce-data';
import { withCommerceData } from '@framework/commerce/with-commerce-data';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { type HiddenFilters, hideFilters } from './hidden-filters';

interface ReviewSettings {
  /** Gives the products of each listing their stars. */
  reviewDataSource?: ReviewDataSource;
  /** The field of a product that holds its id at the review service. */
  commerceToReviewMap?: keyof CommerceProduct;
  disableReviews?: boolean;
  /** Told of each listing once it is shown. */
  onReceiveCommerceData?: (listing: CommerceProductIndex) => void;
}

type LoadedListing = Partial<Pick<CommerceDataProps<CommerceProductIndex>, 'commerceData' | 'commerceLoads'>>;

interface ReviewedListing extends LoadedListing {
  /** What the review service last said; null where it isn't asked. */
  reviewsData?: ReviewSummary[] | null;
}

export type ProductIndexData = CommerceDataProps<CommerceProductIndex> & ReviewedListing;

async function addReviews(
  listing: CommerceProductIndex,
  source: ReviewDataSource,
  idField: keyof CommerceProduct,
): Promise<ReviewedListing> {
  if (!listing.products?.length) return { commerceData: listing };
  const unreviewed = listing.products.filter(({ review }) => !review);
  const reviewsData = await source.fetchReviewSummary({ ids: source.productIdMapper(unreviewed, idField) });
  const products = listing.products.map((product) => {
    const [reviewId] = source.productIdMapper([product], idField);
    const summary = reviewsData.find(({ id }) => id === reviewId);
    return summary ? { ...product, review: { ...product.review, summary } } : product;
  });
  return { commerceData: { ...listing, products }, reviewsData };
}

/** A listing that follows another is shown once its reviews are there, so that no stars pop up afterwards. */
function useReviews(
  { commerceData: listing, commerceLoads }: LoadedListing,
  source: ReviewDataSource | undefined,
  idField: keyof CommerceProduct,
): ReviewedListing {
  const [reviewed, setReviewed] = useState<ReviewedListing>();
  const hasSource = Boolean(source);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the source may be a new record each time.
  useEffect(() => {
    if (!listing || !source) return;
    let isNewest = true;
    addReviews(listing, source, idField)
      .catch((error): ReviewedListing => {
        console.warn('Could not get reviews', error);
        return { commerceData: listing };
      })
      .then((result) => {
        if (isNewest) setReviewed((before) => ({ ...before, ...result, commerceLoads }));
      });
    return () => {
      isNewest = false;
    };
  }, [listing, hasSource, idField]);
  return (source && reviewed) ?? { commerceData: listing, commerceLoads, reviewsData: null };
}

/** Gives listings of products a loader around them, by the way in which they fetch a page. */
export const withProductIndexData =
  <Source, FetchProps extends object>(
    fetchData: (source: Source, props: FetchProps) => Promise<CommerceProductIndex>,
  ) =>
  <Props extends Partial<ProductIndexData>>(Listing: ComponentType<Props>) => {
    function ProductIndexProvider({
      commerceToReviewMap = 'id',
      disableReviews = false,
      onReceiveCommerceData,
      ...props
    }: Props & ReviewSettings) {
      const { reviewDataSource } = props;
      const source = disableReviews ? undefined : reviewDataSource;
      const reviewed = useReviews(props, source, commerceToReviewMap);
      const shown = reviewed.commerceData;
      const tell = useEffectEvent((listing: CommerceProductIndex) => onReceiveCommerceData?.(listing));
      useEffect(() => {
        if (shown) tell(shown);
      }, [shown]);
      return <Listing {...(props as unknown as Props)} {...reviewed} />;
    }
    return withCommerceData(async (source: Source, props: FetchProps & HiddenFilters) =>
      hideFilters(await fetchData(source, props), props),
    )(ProductIndexProvider);
  };
