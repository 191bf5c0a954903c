/*
 * Gives a handler that sends a review through the review domain. The rating and the list ID are
 * checked first, and the domain's submission status keeps a second review from going out while one
 * is under way.
 */
import { useGlobalActionCreator } from '@framework/cellary';
import { numberBinding, textBinding } from '@framework/data-binding/bindings';
import { useReviewInstance } from '@framework/domains/review';
import type { ReviewInput } from '@framework/domains/review/records';
import { trigger } from '@framework/zones/trigger';

interface SubmitReviewTriggerProps extends ReviewInput {
  instanceId?: string;
}

const bindings = {
  rating: numberBinding,
  listId: textBinding,
  title: textBinding,
  body: textBinding,
  reviewerDisplayName: textBinding,
  email: textBinding,
  productTitle: textBinding,
  productUrl: textBinding,
};

/** Sends a review. The domain keeps the service's answer. */
export const SubmitReviewTrigger = trigger(
  bindings,
  ({
    instanceId,
    rating,
    listId,
    title,
    body,
    reviewerDisplayName,
    email,
    productTitle,
    productUrl,
  }: SubmitReviewTriggerProps) => {
    const service = useReviewInstance({ instanceId });
    const submit = useGlobalActionCreator(service?.actionCreators.submitReview);
    // Read during rendering, so the handler goes by the status that its last render saw.
    const isOnItsWay = service?.submitReviewData.status === 'loading';
    return () => {
      // Compares with undefined, so a rating of 0 goes through. When both rating and list ID are
      // missing, just the rating is warned about, and nothing is sent.
      if (rating === undefined) console.warn('Needs a rating');
      else if (listId === undefined) console.warn('Needs a list ID');
      else if (!isOnItsWay)
        submit({ rating, listId, title, body, reviewerDisplayName, email, productTitle, productUrl });
    };
  },
);
