/*
 * Reads product reviews through the framework's Bazaarvoice adapter, with fields and ids to suit
 * the app. A page is cut into parts that fit one answer; each part is a batch request for the
 * product's statistics and a stretch of its reviews. The parts are mapped one by one and then
 * merged into a single page. One ready instance, made from the app's settings, is exported at the
 * end.
 */
import {
  BazaarvoiceDataSource as AdapterDataSource,
  type BazaarvoiceConfig,
} from '@framework/adapters/services/reviews/bazaarvoice';
import type {
  ReviewDocument,
  ReviewPageDocument,
  StatisticsDocument,
} from '@framework/adapters/services/reviews/bazaarvoice-documents';
import { review } from '@framework/adapters/services/reviews/bazaarvoice-mapping';
import type { ReviewQuery } from '@framework/commerce';
import type { Review, ReviewDetails, ReviewStats } from '@framework/commerce/records';
import { mapEach } from '@framework/map-each';
import { roundTo } from '@src/common/values';
import { env } from '@src/environment';

/**
 * The keys match the query numbers in fetchPart: q0 is the product with its statistics, q1 the
 * reviews.
 */
interface BatchDocument {
  BatchedResults: {
    q0: { Results: { ReviewStatistics?: StatisticsDocument }[] };
    q1: ReviewPageDocument & { Id: string };
  };
}

/** The most reviews that the service gives in one answer. */
const LARGEST_PART = 100;

const inEnglish = 'contentlocale:eq:en*,en_US';

/**
 * Sets the order of each distribution, five stars first, and supplies the count of 0 for values
 * that the service leaves out.
 */
export const emptyDistribution = [5, 4, 3, 2, 1].map((value) => ({ value, count: 0 }));

/**
 * Extends the adapter's review with fields read from the raw document. Null and absent lists both
 * end up empty, and a photo without a large size is dropped because flatMap flattens its empty
 * list away.
 */
function appReview(document: ReviewDocument): Review {
  const { context = [], ...common } = review(document);
  const activity = document.AdditionalFields?.SpecificActivity;
  return {
    ...common,
    context: activity ? [...context, { id: activity.Id, value: activity.Value }] : context,
    dimensions: Object.values(document.SecondaryRatings ?? {}).map(({ Id, Value, ValueRange }) => ({
      id: Id,
      value: Value,
      maxLabel: ValueRange,
    })),
    photos: (document.Photos ?? []).flatMap(({ Sizes, Caption }) =>
      Sizes?.large ? { uri: Sizes.large.Url, alt: Caption } : [],
    ),
    pros: document.TagDimensions?.Pro?.Values ?? [],
    user: { ...common.user, isVerifiedBuyer: Boolean(document.Badges?.verifiedPurchaser) },
  };
}

/**
 * Without an argument, as for an unknown product, all counts and the average are 0. A null average
 * passes by the defaults, which only replace undefined, and is caught where it is rounded. The two
 * dimension averages keep their places even when the service has none, with undefined fields.
 */
const statistics = ({
  AverageOverallRating,
  TotalReviewCount = 0,
  RatingDistribution = [],
  SecondaryRatingsAverages: averages = {},
}: Partial<StatisticsDocument> = {}): ReviewStats => ({
  id: '',
  averageRating: roundTo(AverageOverallRating ?? 0, 1),
  reviewCount: TotalReviewCount,
  ratingDistribution: emptyDistribution.map(({ value, count }) => ({
    value,
    count: RatingDistribution.find(({ RatingValue }) => RatingValue === value)?.Count ?? count,
  })),
  dimensionAverages: [averages.Fit_22, averages.Quality].map((rating) => ({
    id: rating?.Id,
    averageRating: rating?.AverageRating,
    maxValue: rating?.ValueRange,
  })),
});

/** Gets a page of reviews and the product's statistics with one request. */
export class BazaarvoiceDataSource extends AdapterDataSource {
  constructor(config?: BazaarvoiceConfig) {
    // The signature lets the config be left out, but nothing can be built without one.
    if (!config) throw new Error('No config');
    super(config);
  }

  /** Reviews belong to a colour of a style; the id of a size has a third part. */
  override idFromQuery(query: ReviewQuery): string {
    // S1_BLK_One_Sz becomes S1_BLK, while an id of one or two parts stays as it is.
    return super.idFromQuery(query).split('_').slice(0, 2).join('_');
  }

  /** The service gives no more than so many at a time. A longer page comes in parts, and is one for those who read it. */
  async fetchReviews(query: ReviewQuery): Promise<ReviewDetails> {
    const { page = 1, limit = 10 } = query;
    const start = (page - 1) * limit;
    // The last part asks just for what is left. Page 2 with a limit of 250 starts at 250 and is
    // read as 100 from 250, 100 from 350 and 50 from 450.
    const readPart = (offset: number) =>
      this.fetchPart(query, offset, Math.min(start + limit - offset, LARGEST_PART));
    const further: Promise<ReviewDetails>[] = [];
    for (let offset = start + LARGEST_PART; offset < start + limit; offset += LARGEST_PART)
      further.push(readPart(offset));
    // The parts are requested side by side, but Promise.all keeps them in order of their offsets,
    // so the sorting holds across them. If one fails, the whole page does.
    const parts = await Promise.all([readPart(start), ...further]);
    // Total and statistics are taken from the first part. Its own page and limit describe that
    // part alone, such as 250 / 100 + 1 = 3.5 in the example above, so the requested ones replace
    // them.
    return { ...parts[0], reviews: parts.flatMap(({ reviews }) => reviews), page, limit };
  }

  private fetchPart(query: ReviewQuery, offset: number, limit: number): Promise<ReviewDetails> {
    const id = this.idFromQuery(query);
    const params = {
      displaycode: env.app.bazaarVoice.displaycode,
      'resource.q0': 'products',
      'filter.q0': `id:eq:${id}`,
      'stats.q0': 'reviews',
      'filteredstats.q0': 'reviews',
      filter_reviews: inEnglish,
      'resource.q1': 'reviews',
      'filter.q1': ['isratingsonly:eq:false', `productid:eq:${id}`, ...(query.filter ?? [])],
      'sort.q1': query.sort,
      'stats.q1': 'reviews',
      'filteredstats.q1': 'reviews',
      'include.q1': 'authors,products,comments',
      'filter_reviews.q1': inEnglish,
      'filter_reviewcomments.q1': inEnglish,
      'filter_comments.q1': inEnglish,
      'limit.q1': limit,
      'offset.q1': offset,
      'limit_comments.q1': '3',
    };
    // A product that isn't found leaves the first result undefined, which statistics turns into
    // zeros.
    return this.read('fetchReviews', '/data/batch.json', params, ({ BatchedResults }: BatchDocument) => {
      const { q0: products, q1: reviews } = BatchedResults;
      return {
        id: reviews.Id,
        reviews: mapEach(reviews.Results, appReview),
        total: reviews.TotalResults,
        page: reviews.Offset / reviews.Limit + 1,
        limit: reviews.Limit,
        statistics: statistics(products.Results[0]?.ReviewStatistics),
      };
    });
  }
}

export const bazaarvoiceDataSource = new BazaarvoiceDataSource(env.app.bazaarVoice);
