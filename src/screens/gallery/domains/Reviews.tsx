/*
 * Lists a product's reviews, asking for two, above a form for a new one. The product id serves as
 * the id of the review list, here and in the form. useLoaded has the service add that list, then
 * fetches it once it is idle.
 */
import { useGlobalActionCreator } from '@framework/cellary';
import { ReviewsList } from '@framework/commerce-widgets/reviews/ReviewsList';
import { useReviewInstance, useReviewList } from '@framework/domains/review';
import { RecordState } from './RecordState';
import { ReviewForm } from './ReviewForm';
import { useLoaded } from './use-loaded';

/** What shoppers say about a product, with a way to join them. */
export function Reviews({ productId }: { productId: string }) {
  const service = useReviewInstance({});
  const list = useReviewList({ reviewListId: productId });
  const add = useGlobalActionCreator(service?.actionCreators.addReviewListData);
  const fetch = useGlobalActionCreator(list?.actionCreators.fetchReviewList);
  const load = () => fetch({ limit: 2 });
  useLoaded({ record: list?.reviewListData, add: () => add(productId), load });
  // Undefined until a payload arrives. The test for emptiness is then undefined === 0, thus false.
  const details = list?.reviewListData.payload;
  return (
    <>
      {details && <ReviewsList reviews={details.reviews} />}
      <RecordState record={list?.reviewListData} isEmpty={details?.reviews.length === 0} loadAgain={load} />
      <ReviewForm productId={productId} />
    </>
  );
}
