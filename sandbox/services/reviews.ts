/*
 * Serves reviews, product statistics and questions in one document style. Filters from the query
 * become a map, the map leads to product groups, and pageOf takes the reviews of the first group
 * through filtering, sorting and slicing. The middleware checks the limit ahead of all routes, so
 * pageOf can rely on its upper bound. The two submit routes answer without storing anything.
 */
import { type Context, Hono } from 'hono';
import type { Service } from '../service.ts';
import { findGroup } from '../shop/products.ts';
import { reviewDocument, reviewedProductDocument } from '../shop/review-document.ts';
import { questions } from '../shop/review-texts.ts';
import { type Review, reviewsOf } from '../shop/reviews.ts';

type Filters = ReadonlyMap<string, readonly string[]>;

/** Reads filters such as "field:eq:a,b" or "field:a". Several of one field count as one with all their values. */
function filtersOf(c: Context, name = 'Filter'): Filters {
  const filters = new Map<string, string[]>();
  // A filter may be repeated under its plain name or under the name with brackets; both spellings
  // are gathered.
  for (const filter of [...(c.req.queries(name) ?? []), ...(c.req.queries(`${name}[]`) ?? [])]) {
    const parts = filter.split(':');
    const field = parts[0]?.toLowerCase() ?? '';
    // "ContentLocale:eq:en_AU,en_US" is stored under "contentlocale" as en_AU and en_US. The first
    // part is the field and the last holds the values, so the operator between them may be absent
    // and is not read.
    filters.set(field, [...(filters.get(field) ?? []), ...(parts.at(-1)?.split(',') ?? [])]);
  }
  return filters;
}

/** The most reviews that are given in one answer. */
const LARGEST_PAGE = 100;

/**
 * Ids that lead to no group drop out, and the rest keep their order. Field names are in lower case
 * here because filtersOf stores them so.
 */
const groupsIn = (filters: Filters, field: 'id' | 'productid') =>
  (filters.get(field) ?? []).flatMap((id) => findGroup(id) ?? []);

/**
 * Without a rating filter the review's own rating is the allowed one, so it passes. A locale that
 * ends in "*" matches by its beginning: "en*" takes en_AU, and "*" alone takes all, as every
 * string starts with the empty one.
 */
function passes({ rating, locale }: Review, filters: Filters): boolean {
  const ratings = filters.get('rating') ?? [String(rating)];
  const locales = filters.get('contentlocale') ?? ['*'];
  return (
    ratings.includes(String(rating)) &&
    locales.some((one) => (one.endsWith('*') ? locale.startsWith(one.slice(0, -1)) : locale === one))
  );
}

/** What reviews can be sorted by. By any other field, relevance for one, they stay as they are. */
const measures = new Map<string, (review: Review) => number>([
  ['rating', ({ rating }) => rating],
  ['helpfulness', ({ votes }) => votes],
  ['submissiontime', ({ writtenAt }) => writtenAt.getTime()],
]);

/** Sorts by "field:asc" or "field:desc"; of several such the first one counts. */
function sorted(reviews: readonly Review[], sort: string): Review[] {
  // "Rating:desc,Helpfulness:asc" splits into four parts, of which the first two are used.
  const [field = '', direction] = sort.toLowerCase().split(/[:,]/);
  // An unknown field measures 0 for all reviews, and since toSorted is stable, their order is
  // kept.
  const measure = measures.get(field) ?? (() => 0);
  const sign = direction === 'desc' ? -1 : 1;
  return reviews.toSorted((one, other) => sign * (measure(one) - measure(other)));
}

/** A page of the reviews that pass the filters. */
function pageOf(c: Context, filters: Filters, { sort = '', limit = '', offset = '' }) {
  const { origin } = new URL(c.req.url);
  // If several products are asked for, the page shows reviews of the first one found. If none is
  // found, the page is empty and its total is 0.
  const [group] = groupsIn(filters, 'productid');
  const matching = group ? reviewsOf(group.style).filter((review) => passes(review, filters)) : [];
  // A missing or unreadable offset becomes 0, and a missing limit becomes 10.
  const from = Number(offset) || 0;
  const size = Number(limit) || 10;
  // The total counts what passes the filters before the page is cut: with 25 matches, offset 20
  // and limit 10, five results come with a total of 25.
  return {
    Results: sorted(matching, sort)
      .slice(from, from + size)
      .flatMap((review) => (group ? reviewDocument(review, group, origin) : [])),
    TotalResults: matching.length,
    Limit: size,
    Offset: from,
  };
}

const app = new Hono()
  .basePath('/reviews-api/data')
  .use(async (c, next) => {
    // The batch's own limit wins over the plain one. With neither, the empty string counts as 0
    // and passes, while text that is no number gives NaN, fails the comparison and is refused.
    const { Limit = '', 'limit.q1': limit = Limit } = c.req.query();
    if (Number(limit) <= LARGEST_PAGE) return next();
    const Message = `The limit must be between 1 and ${LARGEST_PAGE}`;
    return c.json({ HasErrors: true, Errors: [{ Message, Code: 'ERROR_PARAM_INVALID_LIMIT' }] }, 400);
  })
  .get('/batch.json', (c) => {
    const { 'sort.q1': sort, 'limit.q1': limit, 'offset.q1': offset } = c.req.query();
    // In a batch, q0 asks for products by "id" and q1 for reviews by "productid", each with its
    // own set of filters.
    const products = groupsIn(filtersOf(c, 'filter.q0'), 'id');
    return c.json({
      BatchedResults: {
        q0: { Id: 'q0', Results: products.map(reviewedProductDocument) },
        q1: { Id: 'q1', ...pageOf(c, filtersOf(c, 'filter.q1'), { sort, limit, offset }) },
      },
    });
  })
  .get('/reviews.json', (c) => {
    const { Sort: sort, Limit: limit, Offset: offset } = c.req.query();
    const products = groupsIn(filtersOf(c), 'productid').map(reviewedProductDocument);
    // The included products are keyed by id, so a product that is asked for twice appears once.
    return c.json({
      ...pageOf(c, filtersOf(c), { sort, limit, offset }),
      Includes: { Products: Object.fromEntries(products.map((product) => [product.Id, product])) },
    });
  })
  .get('/products.json', (c) =>
    c.json({ Results: groupsIn(filtersOf(c), 'id').map(reviewedProductDocument) }),
  )
  .get('/statistics.json', (c) => {
    const products = groupsIn(filtersOf(c), 'productid').map(reviewedProductDocument);
    return c.json({
      Results: products.map(({ Id, ReviewStatistics }) => ({
        ProductStatistics: { ProductId: Id, ReviewStatistics },
      })),
    });
  })
  .get('/questions.json', (c) => {
    const vote = { TotalFeedbackCount: 3, TotalPositiveFeedbackCount: 3, TotalNegativeFeedbackCount: 0 };
    // Questions and answers share these votes and this time, which is the moment of the request.
    const written = { ...vote, SubmissionTime: new Date().toISOString() };
    return c.json({
      Results: questions.map(({ summary, details }, index) => ({
        ...written,
        Id: `question-${index}`,
        QuestionSummary: summary,
        QuestionDetails: details,
        UserNickname: 'Hannah',
        AnswerIds: [`answer-${index}`],
      })),
      Includes: {
        Answers: Object.fromEntries(
          questions.map(({ answer }, index) => [
            `answer-${index}`,
            { ...written, Id: `answer-${index}`, AnswerText: answer, UserNickname: 'Solvane' },
          ]),
        ),
      },
    });
  })
  .post('/submitreview.json', (c) => {
    const { Rating, Title, ReviewText, IsRecommended } = c.req.query();
    // A review of blanks alone counts as missing. This refusal goes out with status 200, so
    // callers must look at HasErrors.
    if (!Rating || !ReviewText?.trim()) {
      const Message = 'Please rate the product and say in a few words why.';
      return c.json({ HasErrors: true, Errors: [{ Message, Code: 'ERROR_FORM_REQUIRED' }] });
    }
    // The answer repeats what came in the query, where values are text: IsRecommended is true just
    // for the exact word "true".
    return c.json({
      Review: {
        Rating: Number(Rating),
        Title,
        ReviewText,
        IsRecommended: IsRecommended === 'true',
        SubmissionTime: new Date().toISOString(),
      },
      TypicalHoursToPost: 72,
      HasErrors: false,
    });
  })
  .post('/submitfeedback.json', (c) => c.json({ HasErrors: false }));

/** Ratings and reviews. They are read only: what is sent in waits for its editors for ever. */
export const reviews: Service = { name: 'reviews', paths: ['/reviews-api'], app };
