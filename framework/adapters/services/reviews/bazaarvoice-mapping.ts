/*
 * Turns the documents of the review service into the records that the framework works with. The
 * functions are pure: each takes a parsed document and builds a new object, and the larger ones
 * are put together from small helpers for users, feedback and maps. Maps of the service become
 * lists, empty where the map is missing, so callers can loop without checks. Missing averages
 * become 0, while most other missing fields simply stay undefined.
 */
import type { Review, ReviewStats, ReviewSummary } from '@framework/commerce/records';
import type {
  AnswerDocument,
  FeedbackDocument,
  ProductDocument,
  ProductStatisticsDocument,
  QuestionsDocument,
  ReviewDocument,
  ReviewerDocument,
} from './bazaarvoice-documents';

/** How many readers found a text helpful, and how many didn't. */
interface FeedbackCounts {
  total: number;
  positive: number;
  negative: number;
}

/**
 * A question extends this shape, so both carry the same user, text and feedback fields.
 */
export interface ReviewAnswer {
  id: string;
  user: { name?: string; location?: string };
  text?: string;
  feedback: FeedbackCounts;
  created?: string;
}

/** A shopper's question about a product. */
export interface ReviewQuestion extends ReviewAnswer {
  summary?: string;
  answers: ReviewAnswer[];
}

/** The service leaves out a map that it has nothing for. */
const valuesOf = <Value>(map: Record<string, Value> = {}) => Object.values(map);

/**
 * The || also turns an empty location into undefined, so a display need only test for one kind of
 * absence.
 */
const user = ({ UserNickname, UserLocation }: ReviewerDocument) => ({
  name: UserNickname,
  location: UserLocation || undefined,
});

const feedback = (document: FeedbackDocument): FeedbackCounts => ({
  total: document.TotalFeedbackCount,
  positive: document.TotalPositiveFeedbackCount,
  negative: document.TotalNegativeFeedbackCount,
});

/**
 * Context and dimensions keep the order of the values in their maps. Without those maps both are
 * empty lists.
 */
export const review = (document: ReviewDocument): Review => ({
  id: document.Id,
  title: document.Title,
  text: document.ReviewText,
  rating: document.Rating,
  user: user(document),
  isRecommended: document.IsRecommended,
  isSyndicated: document.IsSyndicated,
  syndicationSource: document.SyndicationSource,
  badges: document.Badges,
  created: document.SubmissionTime,
  context: valuesOf(document.ContextDataValues).map((answer) => ({
    id: answer.Id,
    label: answer.DimensionLabel,
    value: answer.Value,
    valueLabel: answer.ValueLabel,
  })),
  dimensions: valuesOf(document.SecondaryRatings).map((rating) => ({
    id: rating.Id,
    label: rating.Label,
    minLabel: rating.MinLabel,
    maxLabel: rating.MaxLabel,
    value: rating.Value,
    valueLabel: rating.ValueLabel,
  })),
  photos: [],
});

export function reviewStatistics(product: ProductDocument): ReviewStats {
  // The filtered figures win as a whole and are not merged with the overall ones. With an overall
  // average of 3 and a filtered one of 4.25, the result says 4.25.
  const statistics = product.FilteredReviewStatistics ?? product.ReviewStatistics;
  // The defaults make the ratio below computable: 3 for and 1 against give 0.75. With no votes, 0
  // / 0 is NaN, which the || there turns into 0.
  const { RecommendedCount = 0, NotRecommendedCount = 0 } = statistics;
  return {
    id: product.Id,
    averageRating: statistics.AverageOverallRating ?? 0,
    reviewCount: statistics.TotalReviewCount,
    recommendedRatio: RecommendedCount / (RecommendedCount + NotRecommendedCount) || 0,
    ratingDistribution: (statistics.RatingDistribution ?? []).map(({ RatingValue, Count }) => ({
      value: RatingValue,
      count: Count,
    })),
    contextDistributions: valuesOf(statistics.ContextDataDistribution).map(({ Id, Label, Values }) => ({
      id: Id,
      label: Label,
      values: Values.map(({ Value, Count }) => ({ value: Value, count: Count })),
    })),
    dimensionAverages: valuesOf(statistics.SecondaryRatingsAverages).map((rating) => ({
      id: rating.Id,
      label: rating.Label,
      minLabel: rating.MinLabel,
      maxLabel: rating.MaxLabel,
      averageRating: rating.AverageRating,
    })),
  };
}

/**
 * Takes the overall statistics, as this document has no filtered ones.
 */
export const reviewSummary = ({ ProductId, ReviewStatistics }: ProductStatisticsDocument): ReviewSummary => ({
  id: ProductId,
  averageRating: ReviewStatistics.AverageOverallRating ?? 0,
  reviewCount: ReviewStatistics.TotalReviewCount,
});

const answer = (document: AnswerDocument): ReviewAnswer => ({
  id: document.Id,
  user: user(document),
  text: document.AnswerText,
  feedback: feedback(document),
  created: document.SubmissionTime,
});

/**
 * Joins two parts of one document: the questions hold the ids of their answers, and Includes holds
 * the answers themselves. The answers follow the order of AnswerIds, not that of the map.
 */
export const questions = ({ Results, Includes }: QuestionsDocument): ReviewQuestion[] =>
  Results.map((question) => ({
    id: question.Id,
    user: user(question),
    text: question.QuestionDetails,
    summary: question.QuestionSummary,
    answers: (question.AnswerIds ?? []).flatMap((id) => {
      // An id without a document yields an empty list, which flatMap drops. So the ids a2, a1 and
      // deleted give two answers when only a1 and a2 are included.
      const document = Includes?.Answers?.[id];
      return document ? answer(document) : [];
    }),
    feedback: feedback(question),
    created: question.SubmissionTime,
  }));
