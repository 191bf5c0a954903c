/*
 * Turns PowerReviews products, each with a rollup of figures and perhaps its reviews, into the
 * framework's records. The three exported functions build on each other: details contain the
 * statistics, and the statistics start from the summary. This keeps the average and the count the
 * same in all of them.
 */
import type { Review, ReviewDetails, ReviewStats, ReviewSummary } from '@framework/commerce/records';
import { reviewId } from './review-id';

interface ReviewDocument {
  /**
   * May be missing. The id is then made of the product id and the position in the list, such as
   * S1-0 for the first review of S1.
   */
  review_id?: number;
  details: {
    headline?: string;
    comments?: string;
    location?: string;
    nickname?: string;
    created_date?: string;
    bottom_line?: string;
    /**
     * Only of use together with the path in the next field. With just one of the two, the mapped
     * review has no logo.
     */
    brand_base_url?: string;
    brand_logo_uri?: string;
    properties?: { key: string; label?: string; value?: string }[];
  };
  metrics: { rating: number };
  badges?: { is_staff_reviewer?: boolean; is_verified_buyer?: boolean; is_verified_reviewer?: boolean };
}

/** A product with what its reviews come to. */
export interface ProductDocument {
  page_id: string;
  rollup: {
    name?: string;
    average_rating: number;
    review_count: number;
    recommended_ratio?: number;
    /** Counts of the ratings from 1 upwards. */
    rating_histogram?: number[];
    properties?: { key: string; name?: string; values?: { label: string; count: number }[] }[];
  };
  /** Only where they were asked for. */
  reviews?: ReviewDocument[];
}

/**
 * The index and product id serve only to build an id, so the index must be the review's place in
 * its own product's list.
 */
const review = (
  { review_id, details, metrics, badges = {} }: ReviewDocument,
  index: number,
  productId: string,
): Review => ({
  id: reviewId(review_id, productId, index),
  title: details.headline,
  text: details.comments,
  rating: metrics.rating,
  user: {
    name: details.nickname,
    location: details.location,
    isVerifiedBuyer: badges.is_verified_buyer,
    isStaffReviewer: badges.is_staff_reviewer,
    isVerifiedReviewer: badges.is_verified_reviewer,
  },
  created: details.created_date,
  context: (details.properties ?? []).map(({ key, label, value }) => ({ id: key, label, value })),
  photos: [],
  bottomLine: details.bottom_line,
  reviewedAtLogo:
    details.brand_base_url && details.brand_logo_uri
      ? details.brand_base_url + details.brand_logo_uri
      : undefined,
});

export const reviewSummary = ({ page_id, rollup }: ProductDocument): ReviewSummary => ({
  id: page_id,
  averageRating: rollup.average_rating,
  reviewCount: rollup.review_count,
});

/**
 * The position in the histogram stands for the rating, starting at 1: counts of 2, 0, 1, 4 and 9
 * mean two ratings of 1 and nine of 5. Without a histogram the distribution is empty. The ratio is
 * taken over as it is, so it may be undefined.
 */
export const reviewStatistics = (product: ProductDocument): ReviewStats => ({
  ...reviewSummary(product),
  recommendedRatio: product.rollup.recommended_ratio,
  ratingDistribution: (product.rollup.rating_histogram ?? []).map((count, index) => ({
    value: index + 1,
    count,
  })),
  contextDistributions: (product.rollup.properties ?? []).map(({ key, name, values = [] }) => ({
    id: key,
    label: name,
    values: values.map(({ label, count }) => ({ value: label, count })),
  })),
});

/**
 * A product that came without reviews, as in a snippet, gets an empty list.
 */
export const reviewDetails = (product: ProductDocument): ReviewDetails => ({
  id: product.page_id,
  name: product.rollup.name,
  reviews: (product.reviews ?? []).map((document, index) => review(document, index, product.page_id)),
  statistics: reviewStatistics(product),
});
