/*
 * Builds the parameters for sending reviews and feedback, and reads the answer to a sent review.
 * The parameter functions only rename fields to what the service expects and check nothing. On the
 * way back, complaints of the service are part of the result, and only an answer that says nothing
 * at all raises an error.
 */
import type { WriteReviewRequest, WriteReviewResult } from '@framework/commerce';
import type { SubmissionDocument } from './bazaarvoice-documents';

/** A reader's opinion of a review, or a complaint about it. */
export interface ReviewFeedbackRequest {
  reviewId: string;
  vote?: string;
  feedbackType: string;
  contentType: string;
}

export interface ReviewFeedbackResult {
  errors: unknown[];
}

/**
 * With the prefix Rating, the fields Fit: null and Quality: 4 become Rating_Fit with an empty text
 * and Rating_Quality with 4. A null is thus still sent rather than left out, and a missing map
 * adds no parameters.
 */
const mapAdditionalFields = (prefix: string, fields: Record<string, string | number | null> = {}) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [`${prefix}_${name}`, value ?? '']));

export const writeReviewParams = (request: WriteReviewRequest) => ({
  Action: request.actionType,
  ProductId: request.productId,
  Rating: request.rating,
  ReviewText: request.reviewText,
  AgreedToTermsAndConditions: request.agreedToTermsAndConditions,
  CampaignId: request.campaignId,
  IsRecommended: request.isRecommended,
  Title: request.title,
  User: request.user,
  UserEmail: request.userEmail,
  UserId: request.userId,
  UserLocation: request.userLocation,
  UserNickname: request.userNickname,
  ...mapAdditionalFields('AdditionalField', request.additionalFields),
  ...mapAdditionalFields('Rating', request.additionalRatings),
});

export function writeReview(document: SubmissionDocument): WriteReviewResult {
  const { Review, HasErrors = false, Errors } = document;
  // A refused review may come without a Review, so HasErrors alone is enough to go on. An empty
  // object has neither and throws.
  if (!Review && !HasErrors) throw new Error('Incorect write review response type.');
  return {
    review: Review && {
      rating: Review.Rating,
      title: Review.Title,
      text: Review.ReviewText,
      isRecommended: Review.IsRecommended,
      created: Review.SubmissionTime,
    },
    hasErrors: HasErrors,
    submissionId: document.SubmissionId ?? '',
    hoursToPost: document.TypicalHoursToPost,
    errors: (Errors ?? []).map(({ Message, Code }) => ({ message: Message, code: Code })),
  };
}

export const submitReviewFeedbackParams = (request: ReviewFeedbackRequest) => ({
  contentId: request.reviewId,
  vote: request.vote,
  feedbackType: request.feedbackType,
  contentType: request.contentType,
});
