import type { CommerceSortingOption } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';

const texts = keys.reviews.sortingOptions;

const option = (id: string, text: string): CommerceSortingOption => ({ id, title: TLi18n.string(text) });

/** The order that reviews come in until the shopper chooses another. */
export const mostRelevant = option('relevancy:a1', texts.relevant);

/** What reviews can be sorted by. The ids are the reviews service's own. */
export const sortingOptions = [
  mostRelevant,
  option('helpfulness:desc,totalpositivefeedbackcount:desc', texts.helpful),
  option('rating:asc', texts.ratingHigh),
  option('rating:desc', texts.ratingLow),
  option('submissiontime:desc', texts.recent),
];
