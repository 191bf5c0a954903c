/*
 * Turns the review service's documents into the app's review records. The functions keep no state
 * and send no requests. `reviewStatistics` builds on `reviewSummary`, so both tell the same id,
 * average and count of a product, and optional lists that are absent come out empty.
 */
import type { Review, ReviewStats, ReviewSummary } from '@framework/commerce/records';
import { reviewId } from './review-id';

export interface ReviewDocument {
  id?: number;
  title?: string;
  text?: string;
  rating: number;
  user?: { nickName?: string };
  dateCreated?: string;
  dimensions?: { dimensionId: string; dimensionLabel?: string; value: number; label?: string }[];
}

/** What the reviews of a product come to. */
export interface ProductDocument {
  sku: string;
  averageRating: number;
  /** How many there are. */
  reviews: number;
  ratingBreakdown?: Record<string, number>;
  dimensions?: { id: string; label?: string; average: number | null }[];
}

/**
 * `index` is the place in the list and matters only without an own id: the third review of product
 * `A1` becomes `A1-2`. An id of 0 counts as an own one.
 */
export const review = (document: ReviewDocument, index: number, productId: string): Review => ({
  id: reviewId(document.id, productId, index),
  title: document.title,
  text: document.text,
  rating: document.rating,
  user: { name: document.user?.nickName },
  created: document.dateCreated,
  dimensions: (document.dimensions ?? []).map(({ dimensionId, dimensionLabel, value, label }) => ({
    id: dimensionId,
    label: dimensionLabel,
    value,
    valueLabel: label,
  })),
  photos: [],
});

export const reviewSummary = ({ sku, averageRating, reviews }: ProductDocument): ReviewSummary => ({
  id: sku,
  averageRating,
  reviewCount: reviews,
});

/**
 * A dimension whose average is null is dropped, while an average of 0 stays.
 */
export const reviewStatistics = (product: ProductDocument): ReviewStats => ({
  ...reviewSummary(product),
  ratingDistribution: Object.entries(product.ratingBreakdown ?? {}).map(([value, count]) => ({
    value,
    count,
  })),
  dimensionAverages: (product.dimensions ?? []).flatMap(({ id, label, average }) =>
    average === null ? [] : { id, label, averageRating: average },
  ),
});
