import { keys, TLi18n } from '@src/i18n';

export type ReviewMenuId = 'rating' | 'contentlocale';

/** A value that reviews can be filtered by. The ids are the reviews service's own. */
export interface ReviewFilterOption {
  id: string;
  label: string;
  /** The menu that it stands in. */
  rootId: ReviewMenuId;
}

const texts = keys.reviews.filterOptions;

const rating = (stars: number): ReviewFilterOption => ({
  id: String(stars),
  label: TLi18n.string(texts.rating.values, { count: stars }),
  rootId: 'rating',
});

const locale = (id: string, label: string): ReviewFilterOption => ({
  id,
  label: TLi18n.string(label),
  rootId: 'contentlocale',
});

export const reviewMenus: readonly { id: ReviewMenuId; label: string; options: ReviewFilterOption[] }[] = [
  { id: 'rating', label: TLi18n.string(texts.rating.label), options: [5, 4, 3, 2, 1].map(rating) },
  {
    id: 'contentlocale',
    label: TLi18n.string(texts.locale.label),
    options: [locale('en*', texts.locale.values.en), locale('en_US', texts.locale.values.enUs)],
  },
];

/** The filter as the reviews service takes it. */
export const filterExpressions = (filter: readonly ReviewFilterOption[] = []) =>
  reviewMenus.flatMap(({ id }) => {
    const values = filter.filter(({ rootId }) => rootId === id).map((option) => option.id);
    return values.length > 0 ? `${id}:eq:${values.join(',')}` : [];
  });
