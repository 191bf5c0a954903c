/** What the review service answers, as far as it is read. A map that it has nothing for may be missing. */

export interface ReviewerDocument {
  UserNickname?: string;
  /**
   * A null or empty location becomes undefined in the mapping.
   */
  UserLocation?: string | null;
}

interface RatingDocument {
  Id: string;
  Label?: string;
  MinLabel?: string;
  MaxLabel?: string;
  /** Size of the scale. */
  ValueRange?: number;
}

export interface ReviewDocument extends ReviewerDocument {
  Id: string;
  Title?: string;
  ReviewText?: string;
  Rating: number;
  /** Null where the reviewer didn't say. */
  IsRecommended?: boolean | null;
  IsSyndicated?: boolean;
  SyndicationSource?: { Name?: string; LogoImageUrl?: string };
  Badges?: Record<string, unknown>;
  SubmissionTime?: string;
  /**
   * Only the values of this map are mapped. The id of each answer comes from its Id, not from the
   * key.
   */
  ContextDataValues?: Record<
    string,
    { Id: string; DimensionLabel?: string; Value?: string; ValueLabel?: string }
  >;
  /**
   * Here a rating carries the shopper's own Value. In the statistics the same shape carries an
   * AverageRating.
   */
  SecondaryRatings?: Record<string, RatingDocument & { Value: number; ValueLabel?: string }>;
  AdditionalFields?: Record<string, { Id: string; Value?: string }>;
  TagDimensions?: Record<string, { Values?: string[] }>;
  Photos?: { Caption?: string; Sizes?: { large?: { Url: string } } }[];
}

export interface StatisticsDocument {
  /**
   * Null or missing is mapped to 0, so a product without ratings shows the average 0.
   */
  AverageOverallRating?: number | null;
  TotalReviewCount: number;
  /**
   * The recommended ratio is worked out from this count and the next. A missing one counts as 0.
   */
  RecommendedCount?: number;
  NotRecommendedCount?: number;
  RatingDistribution?: { RatingValue: number; Count: number }[];
  ContextDataDistribution?: Record<
    string,
    { Id: string; Label?: string; Values: { Value: string; Count: number }[] }
  >;
  SecondaryRatingsAverages?: Record<string, RatingDocument & { AverageRating?: number }>;
}

/**
 * Comes in two places: among the Includes of a page of reviews, and as a result of the products
 * request.
 */
export interface ProductDocument {
  Id: string;
  ReviewStatistics: StatisticsDocument;
  /** Of the reviews that the request's own filters let through. */
  FilteredReviewStatistics?: StatisticsDocument;
}

export interface ReviewPageDocument {
  Results: ReviewDocument[];
  TotalResults: number;
  /**
   * Counted in reviews, not in pages: Offset 40 with Limit 20 is page 3.
   */
  Offset: number;
  Limit: number;
  /**
   * Keyed by product id, which is how the data source finds the statistics of the product it asked
   * for.
   */
  Includes?: { Products?: Record<string, ProductDocument> };
}

export interface ProductStatisticsDocument {
  ProductId: string;
  ReviewStatistics: StatisticsDocument;
}

export interface FeedbackDocument {
  TotalFeedbackCount: number;
  TotalPositiveFeedbackCount: number;
  TotalNegativeFeedbackCount: number;
}

export interface AnswerDocument extends ReviewerDocument, FeedbackDocument {
  Id: string;
  AnswerText?: string;
  SubmissionTime?: string;
}

export interface QuestionsDocument {
  Results: (ReviewerDocument &
    FeedbackDocument & {
      Id: string;
      QuestionDetails?: string;
      QuestionSummary?: string;
      /**
       * Gives the order of the answers. The texts are looked up by these ids in Includes.Answers.
       */
      AnswerIds?: string[];
      SubmissionTime?: string;
    })[];
  Includes?: { Answers?: Record<string, AnswerDocument> };
}

export interface SubmissionDocument {
  /**
   * An answer that has neither this nor HasErrors set is refused by writeReview.
   */
  Review?: Pick<ReviewDocument, 'Rating' | 'Title' | 'IsRecommended' | 'SubmissionTime' | 'ReviewText'>;
  HasErrors?: boolean;
  SubmissionId?: string;
  TypicalHoursToPost?: number;
  Errors?: { Message?: string; Code?: string }[];
}
