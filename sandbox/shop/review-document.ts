/*
 * Puts reviews into the field names and nesting of the reviews service, one function for a single
 * review and one for a product's totals. Both take a colour group and answer with its id, but the
 * totals are counted over the whole style, so all its colours report the same figures. The two
 * share the scale descriptions, which are spread beside a single value in one and beside an
 * average in the other.
 */
import { picturesOf } from './product-pictures.ts';
import type { ColourGroup } from './products.ts';
import { averageOf, type Review, reviewsOf } from './reviews.ts';

/**
 * The middle of this scale is the good end: 3 is true to size, so an average near 5 means that it
 * runs large, not that it pleases.
 */
const fit = { Id: 'Fit_22', Label: 'Fit', MinLabel: 'Runs small', MaxLabel: 'Runs large', ValueRange: 5 };
const quality = { Id: 'Quality', Label: 'Quality', MinLabel: 'Poor', MaxLabel: 'Excellent', ValueRange: 5 };

/** Shoppers send a picture of the whole outfit. */
const photoOf = (group: ColourGroup) => picturesOf(group).find((path) => path.includes('outfit'));

/** A review as the reviews service tells it, with the photos on the given host. */
export function reviewDocument(review: Review, group: ColourGroup, origin: string) {
  // False without a photo, undefined when the group has no outfit picture, as with cuts outside
  // clothing. Either way `Photos` stays empty.
  const photo = review.hasPhoto && photoOf(group);
  return {
    Id: review.id,
    ProductId: group.id,
    Rating: review.rating,
    Title: review.title,
    ReviewText: review.text,
    SubmissionTime: review.writtenAt.toISOString(),
    UserNickname: review.author,
    UserLocation: review.place || null,
    ContentLocale: review.locale,
    IsRecommended: review.rating === 3 ? null : review.rating > 3,
    IsSyndicated: false,
    TotalPositiveFeedbackCount: review.votes,
    Badges: review.isVerified ? { verifiedPurchaser: { Id: 'verifiedPurchaser' } } : {},
    ContextDataValues: {
      FrequencyofwearfrequencyOfWear: {
        Id: 'FrequencyofwearfrequencyOfWear',
        DimensionLabel: 'Frequency of wear',
        Value: review.frequency,
      },
    },
    AdditionalFields: { SpecificActivity: { Id: 'SpecificActivity', Value: review.activity } },
    SecondaryRatings: {
      Fit_22: { ...fit, Value: review.fit },
      Quality: { ...quality, Value: review.quality },
    },
    TagDimensions: review.praises.length > 0 ? { Pro: { Id: 'Pro', Values: review.praises } } : {},
    Photos: photo ? [{ Caption: review.title, Sizes: { large: { Url: `${origin}${photo}?sw=600` } } }] : [],
  };
}

/** What all reviews of a product come to. */
export function reviewedProductDocument({ id, style }: ColourGroup) {
  const reviews = reviewsOf(style);
  // Doubles as the filter of the distribution, where a count of 0 is falsy and drops that rating.
  // Three stars count neither for nor against: ratings 5, 5, 3 and 2 give a total of 4, 2
  // recommended, 1 not, and an average of 3.75.
  const countOf = (stars: number) => reviews.filter(({ rating }) => rating === stars).length;
  return {
    Id: id,
    Name: style.name,
    ReviewStatistics: {
      AverageOverallRating: averageOf(reviews.map(({ rating }) => rating)),
      TotalReviewCount: reviews.length,
      RecommendedCount: countOf(5) + countOf(4),
      NotRecommendedCount: countOf(2) + countOf(1),
      // Ratings that nobody gave are left out.
      RatingDistribution: [5, 4, 3, 2, 1]
        .filter(countOf)
        .map((stars) => ({ RatingValue: stars, Count: countOf(stars) })),
      ContextDataDistribution: {},
      SecondaryRatingsAverages:
        reviews.length > 0
          ? {
              Fit_22: { ...fit, AverageRating: averageOf(reviews.map((review) => review.fit)) },
              Quality: { ...quality, AverageRating: averageOf(reviews.map((review) => review.quality)) },
            }
          : {},
    },
  };
}
