import type { CommerceSortingOption, Review } from '@framework/commerce/records';

/** Presses on "Helpful", by the id of the review. */
export type CustomFeedback = Readonly<Record<string, number>>;

/** The reviews service's own count stands, where it has one. */
export const countHelpful = ({ id, feedback }: Review, customFeedback: CustomFeedback) =>
  feedback?.positive || customFeedback[id] || 0;

/** In milliseconds; 0 where the date is missing or can't be read. */
export const timeOf = ({ created = '' }: Review) => Date.parse(created) || 0;

interface ReviewOrder extends CommerceSortingOption {
  /** The larger, the higher up. */
  measure: (review: Review, customFeedback: CustomFeedback) => number;
}

export const reviewOrders: readonly ReviewOrder[] = [
  { id: 'highestrating', title: 'Highest Rated', measure: ({ rating }) => rating },
  { id: 'newest', title: 'Most Recent', measure: timeOf },
  { id: 'mosthelpful', title: 'Most Helpful', measure: countHelpful },
  { id: 'lowestrating', title: 'Lowest Rated', measure: ({ rating }) => -rating },
  { id: 'oldest', title: 'Oldest', measure: (review) => -timeOf(review) },
];

export function onSortedReviews(
  reviews: readonly Review[],
  sortId: string,
  customFeedback: CustomFeedback = {},
): readonly Review[] {
  const { measure } = reviewOrders.find(({ id }) => id === sortId) ?? {};
  if (!measure) return reviews;
  return reviews.toSorted((one, other) => measure(other, customFeedback) - measure(one, customFeedback));
}

/** Of what reviewers mention, only a recommendation can be told from a review. */
export const filterByMention = (reviews: readonly Review[], mention?: string) =>
  mention === 'Highly recommended' ? reviews.filter(({ rating }) => rating >= 4) : reviews;
