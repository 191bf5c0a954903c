export interface ReviewSummary {
  id: string;
  averageRating: number;
  reviewCount: number;
}

/** What the reviewers of a product say together. */
export interface ReviewStats extends ReviewSummary {
  /** Share of the reviewers who recommend the product, from 0 to 1. */
  recommendedRatio?: number;
  /** Some services write a rating as a text. */
  ratingDistribution?: { value: number | string; count: number }[];
  /** Counts of the reviewers' answers about themselves, such as their age. */
  contextDistributions?: { id: string; label?: string; values: { value: string; count: number }[] }[];
  /** Ratings of single qualities, such as the fit. */
  dimensionAverages?: {
    id?: string;
    label?: string;
    minLabel?: string;
    maxLabel?: string;
    averageRating?: number;
    maxValue?: number;
  }[];
}

export interface Review {
  id: string;
  rating: number;
  title?: string;
  text?: string;
  /** When it was written, as the service's text. */
  created?: string;
  user?: {
    name?: string;
    location?: string;
    isVerifiedBuyer?: boolean;
    isVerifiedReviewer?: boolean;
    isStaffReviewer?: boolean;
  };
  /** Null where the reviewer didn't say. */
  isRecommended?: boolean | null;
  bottomLine?: string;
  pros?: string[];
  /** The reviewer's answers about themselves. */
  context?: { id?: string; label?: string; value?: string; valueLabel?: string }[];
  /** Ratings of single qualities. */
  dimensions?: {
    id: string;
    label?: string;
    value: number;
    valueLabel?: string;
    minLabel?: string;
    /** A number where the service tells only the size of the scale. */
    maxLabel?: string | number;
  }[];
  photos?: { uri: string; alt?: string }[];
  badges?: Record<string, unknown>;
  feedback?: { total?: number; positive?: number; negative?: number };
  /** Taken over from another shop. */
  isSyndicated?: boolean;
  syndicationSource?: { Name?: string; LogoImageUrl?: string };
  /** Address of the other shop's logo. */
  reviewedAtLogo?: string;
}

/** One page of a product's reviews. */
export interface ReviewDetails {
  id: string;
  /** The product's name. */
  name?: string;
  reviews: Review[];
  /** Reviews of all pages together. */
  total?: number;
  limit?: number;
  /** Counted from 1. */
  page?: number;
  summary?: ReviewSummary;
  statistics?: ReviewStats;
}
