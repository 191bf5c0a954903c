import { type Context, Hono } from 'hono';
import type { Service } from '../service.ts';
import { picturesOf } from '../shop/product-pictures.ts';
import { type ColourGroup, colourGroups } from '../shop/products.ts';
import { averageOf, type Review, reviewsOf } from '../shop/reviews.ts';

/** Reviews are asked for by colour group, or by the style that all its colours share. */
const groupsFor = (ids: readonly string[]) =>
  ids.flatMap(
    (id) =>
      colourGroups.find((group) => group.id === id) ??
      colourGroups.find(({ style }) => style.id === id) ??
      [],
  );

const fit = { Id: 'Fit_22', Label: 'Fit', MinLabel: 'Runs small', MaxLabel: 'Runs large', ValueRange: 5 };
const quality = { Id: 'Quality', Label: 'Quality', MinLabel: 'Poor', MaxLabel: 'Excellent', ValueRange: 5 };

function reviewDocument(review: Review, group: ColourGroup, origin: string) {
  const photo = picturesOf(group).find((path) => path.includes('outfit')) ?? picturesOf(group)[0];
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
    Photos: review.hasPhoto
      ? [{ Caption: review.title, Sizes: { large: { Id: 'large', Url: `${origin}${photo}?sw=600` } } }]
      : [],
  };
}

function statisticsOf(reviews: readonly Review[]) {
  const stars = reviews.map(({ rating }) => rating);
  const count = (value: number) => stars.filter((star) => star === value).length;
  return {
    AverageOverallRating: averageOf(stars),
    TotalReviewCount: reviews.length,
    RecommendedCount: count(5) + count(4),
    NotRecommendedCount: count(2) + count(1),
    RatingDistribution: [5, 4, 3, 2, 1]
      .filter(count)
      .map((value) => ({ RatingValue: value, Count: count(value) })),
    ContextDataDistribution: {},
    SecondaryRatingsAverages: reviews.length
      ? {
          Fit_22: { ...fit, AverageRating: averageOf(reviews.map((review) => review.fit)) },
          Quality: { ...quality, AverageRating: averageOf(reviews.map((review) => review.quality)) },
        }
      : {},
  };
}

const productDocument = ({ id, style }: ColourGroup) => ({
  Id: id,
  Name: style.name,
  ReviewStatistics: statisticsOf(reviewsOf(style)),
});

/** Filters as "field:eq:a,b" or "field:a,b", by field. */
const readFilters = (filters: readonly string[]) =>
  new Map(
    filters.map((filter) => {
      const parts = filter.split(':');
      return [parts[0]?.toLowerCase(), parts.at(-1)?.split(',') ?? []];
    }),
  );

type Filters = ReturnType<typeof readFilters>;

function passes({ rating, locale }: Review, filters: Filters): boolean {
  const isIn = (locales: readonly string[]) =>
    locales.some((one) => (one.endsWith('*') ? locale.startsWith(one.slice(0, -1)) : locale === one));
  return (
    (filters.get('rating')?.includes(String(rating)) ?? true) && isIn(filters.get('contentlocale') ?? ['*'])
  );
}

const byField: Record<string, (one: Review, other: Review) => number> = {
  relevancy: () => 0,
  rating: (one, other) => one.rating - other.rating,
  helpfulness: (one, other) => one.votes - other.votes,
  submissiontime: (one, other) => Number(one.writtenAt) - Number(other.writtenAt),
};

/** Sorts by "field:asc" or "field:desc"; of several such the first one counts. */
function sorted(reviews: readonly Review[], sort = ''): Review[] {
  const [field = '', direction] = sort.toLowerCase().split(/[:,]/);
  const order = byField[field] ?? (() => 0);
  return reviews.toSorted((one, other) => (direction === 'desc' ? order(other, one) : order(one, other)));
}

/** One page of the reviews that pass the filters. */
function reviewPage(
  filters: Filters,
  query: { sort?: string; limit?: string; offset?: string },
  origin: string,
) {
  const [group] = groupsFor(filters.get('productid') ?? []);
  const matching = group ? reviewsOf(group.style).filter((review) => passes(review, filters)) : [];
  const limit = Number(query.limit) || 10;
  const offset = Number(query.offset) || 0;
  const page = sorted(matching, query.sort).slice(offset, offset + limit);
  return {
    Results: page.flatMap((review) => (group ? reviewDocument(review, group, origin) : [])),
    TotalResults: matching.length,
    Limit: limit,
    Offset: offset,
  };
}

const originOf = (c: Context) => new URL(c.req.url).origin;

const filtersOf = (c: Context, name = 'Filter') =>
  readFilters([...(c.req.queries(name) ?? []), ...(c.req.queries(`${name}[]`) ?? [])]);

const app = new Hono()
  .basePath('/reviews-api/data')
  .get('/batch.json', (c) => {
    const { 'sort.q1': sort, 'limit.q1': limit, 'offset.q1': offset } = c.req.query();
    return c.json({
      BatchedResults: {
        q0: { Id: 'q0', Results: groupsFor(filtersOf(c, 'filter.q0').get('id') ?? []).map(productDocument) },
        q1: { Id: 'q1', ...reviewPage(filtersOf(c, 'filter.q1'), { sort, limit, offset }, originOf(c)) },
      },
      HasErrors: false,
      Errors: [],
    });
  })
  .get('/reviews.json', (c) => {
    const filters = filtersOf(c);
    const { Sort: sort, Limit: limit, Offset: offset } = c.req.query();
    const products = groupsFor(filters.get('productid') ?? []).map(productDocument);
    return c.json({
      ...reviewPage(filters, { sort, limit, offset }, originOf(c)),
      Includes: { Products: Object.fromEntries(products.map((product) => [product.Id, product])) },
    });
  })
  .get('/products.json', (c) =>
    c.json({ Results: groupsFor(filtersOf(c).get('id') ?? []).map(productDocument) }),
  )
  .get('/statistics.json', (c) => {
    const products = groupsFor(filtersOf(c).get('productid') ?? []).map(productDocument);
    return c.json({
      Results: products.map(({ Id, ReviewStatistics }) => ({
        ProductStatistics: { ProductId: Id, ReviewStatistics },
      })),
    });
  })
  .get('/questions.json', (c) => c.json({ Results: [], Includes: { Answers: {} } }))
  .post('/submitreview.json', (c) => {
    const { Rating, Title, ReviewText, IsRecommended } = c.req.query();
    return c.json({
      Review: {
        Rating: Number(Rating),
        Title,
        ReviewText,
        IsRecommended: IsRecommended === 'true',
        SubmissionTime: new Date().toISOString(),
      },
      SubmissionId: 'sandbox',
      TypicalHoursToPost: 72,
      HasErrors: false,
      Errors: [],
    });
  })
  .post('/submitfeedback.json', (c) => c.json({ HasErrors: false, Errors: [] }));

/** Ratings and reviews. */
export const reviews: Service = { name: 'reviews', paths: ['/reviews-api'], app };
