/*
 * Checks the sorting and narrowing of reviews on three samples, one of them without a date or
 * feedback.
 */
import type { Review } from '@framework/commerce/records';
import { filterByMention, onSortedReviews } from './review-order';

const reviews: Review[] = [
  { id: 'undated', rating: 3.5 },
  { id: 'old', rating: 5, created: '2025-03-01T10:00:00Z', feedback: { positive: 7 } },
  { id: 'new', rating: 4, created: '2026-11-20T10:00:00Z' },
];
const idsOf = (list: readonly Review[]) => list.map(({ id }) => id);

test.each([
  ['highestrating', ['old', 'new', 'undated']],
  ['lowestrating', ['undated', 'new', 'old']],
  ['newest', ['new', 'old', 'undated']],
  ['oldest', ['undated', 'old', 'new']],
  ['mosthelpful', ['old', 'new', 'undated']],
  ['unknown', ['undated', 'old', 'new']],
])('the order "%s" is %j', (order, expected) => {
  // The helpful counts are 7 for old from its own feedback, 2 for new from the presses, and 0 for
  // undated.
  expect(idsOf(onSortedReviews(reviews, order, { new: 2 }))).toEqual(expected);
});

// A rating of 3.5 is below the limit of 4, and other mentions leave the list whole.
test.each([
  ['Highly recommended', ['old', 'new']],
  ['Good Quality', ['undated', 'old', 'new']],
  [undefined, ['undated', 'old', 'new']],
])('of those that mention "%s" %j are shown', (mention, expected) => {
  expect(idsOf(filterByMention(reviews, mention))).toEqual(expected);
});
