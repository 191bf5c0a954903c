import type { ReviewDataSource } from '@framework/commerce';
import { demand } from '@framework/domains/machinery/demand';
import type { ReviewSource } from './records';

/** The reviews of a service. A list of them has the id of its product. */
export const createReviewSource = (reviews: ReviewDataSource): ReviewSource => ({
  fetchReviewList({ id, query: { sortBy, ...page } = {} }) {
    const details = reviews.fetchReviewDetails({ ...page, ids: id, sort: sortBy });
    return demand(details.then(([ofProduct]) => ofProduct));
  },

  async createReview({ listId, rating, title, body, reviewerDisplayName, email }) {
    const answer = await reviews.writeReview({
      // Else the service only tells what it would say.
      actionType: 'submit',
      productId: listId,
      rating,
      title,
      reviewText: body,
      userNickname: reviewerDisplayName,
      userEmail: email,
    });
    if (answer.hasErrors) {
      throw new Error(answer.errors.flatMap(({ message }) => message ?? []).join('\n'));
    }
    return answer;
  },
});
