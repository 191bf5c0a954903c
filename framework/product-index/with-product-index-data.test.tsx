/*
 * Checks how the provider joins review summaries to a listing, and what it shows when the review
 * service rejects. The grid prints each title followed by its average, so one string tells which
 * products have got stars.
 */
import type { CommerceProductIndex } from '@framework/commerce/records';
import { AbstractReviewDataSource, type ReviewQuery } from '@framework/commerce/review-data-source';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type ProductIndexData, withProductIndexData } from './with-product-index-data';

/** Knows products by their handles. */
class Reviews extends AbstractReviewDataSource {
  fetchReviewSummary = jest.fn(async ({ ids = [] }: ReviewQuery) =>
    [...ids].map((id) => ({ id, averageRating: 4, reviewCount: 1 })),
  );
  fetchReviewDetails = jest.fn();
  fetchReviewStatistics = jest.fn();
  writeReview = jest.fn();
}

const listing: CommerceProductIndex = {
  products: [
    { id: '1', handle: 'tee', title: 'Tee' },
    { id: '2', handle: 'tank', title: 'Tank', review: { total: 9 } },
  ],
};

const Products = withProductIndexData(async () => listing)(({ commerceData }: ProductIndexData) => (
  <Text>
    {commerceData?.products.map(({ title, review }) => title + (review?.summary?.averageRating ?? ''))}
  </Text>
));

test('products that have no reviews yet get their stars, by the id that the review service knows', async () => {
  const reviews = new Reviews();
  await render(<Products commerceDataSource={{}} reviewDataSource={reviews} commerceToReviewMap="handle" />);
  // The plain listing can be drawn before the summaries come, hence the wait for the text with the
  // stars.
  await waitFor(() => expect(screen.getByText('Tee4Tank')).toBeOnTheScreen());
  // "Tank" already has a review, though one without a summary, so it is neither asked for nor
  // given stars. The handle is sent instead of the id "1".
  expect(reviews.fetchReviewSummary.mock.calls).toEqual([[{ ids: ['tee'] }]]);
  // The stars go into copies of the products; the listing that was fetched keeps its own.
  expect(listing.products[0]?.review).toBeUndefined();
});

test('a listing is shown even if the review service fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const reviews = new Reviews();
  reviews.fetchReviewSummary.mockRejectedValue(new Error('No answer'));
  await render(<Products commerceDataSource={{}} reviewDataSource={reviews} />);
  await waitFor(() => expect(screen.getByText('TeeTank')).toBeOnTheScreen());
  expect(console.warn).toHaveBeenCalledWith('Could not get reviews', new Error('No answer'));
});
