/*
 * Shows a category, its chosen filters and its products, with three ways of paging to pick from in
 * the address. Category and products share one data source, so they follow the same route. A
 * product zone is built for each way of paging, and the paging value of the query decides which is
 * shown. Filter, sort and paging triggers sit inside that zone, as they act on its products.
 */
import { field, mixed, piped } from '../expressions.ts';
import { heading, INK, looks, member, notice, pill, quietButton, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';
import { tile, turn, turnTriggers } from '../shop-parts.ts';

/**
 * One object for the category and all three listings: a change here moves the headline and the
 * products together, which must not drift apart.
 */
const commerceDataSource = {
  selectedSource: '1',
  id: { value: 'clothing', shouldUseRoute: true },
  query: { shouldUseRoute: true },
};

/**
 * Within the repeater, title and id belong to the linked category, while the title above it is the
 * current one's. If the category fails, a fixed headline takes its place, and the minimum height
 * of 180 keeps the products below from moving up.
 */
const category = member(
  'CategoryZone',
  { commerceDataSource, style: { minHeight: 180, justifyContent: 'flex-end', backgroundColor: '#F1ECE8' } },
  member(
    'SerializableView',
    { slot: 'success', style: { padding: 20, gap: 4 } },
    text('headline', mixed(field('title')), heading),
    text('text', mixed(field('pageDescription'))),
    member(
      'SerializableRepeater',
      { type: 'list', style: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 } },
      member(
        'LinkTrigger',
        { href: mixed('/demo/zones/listing/', field('id')), style: { ...pill, backgroundColor: 'white' } },
        text('label', mixed(field('title'))),
      ),
    ),
  ),
  member(
    'SerializableView',
    { slot: 'failure', style: { padding: 20 } },
    text('headline', 'Our clothes', heading),
  ),
);

/** What is chosen of a filter, each to take back. */
const chosen = (filterId: string): Part =>
  member(
    'SerializableRepeater',
    {
      type: 'list',
      if: mixed(field(`selectedRefinements.${filterId}[0]`)),
      data: mixed(field(`selectedRefinements.${filterId}`)),
      style: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    },
    member(
      'RemoveFilterTrigger',
      { accessibilityRole: 'button', style: { ...pill, backgroundColor: INK } },
      text('label', mixed(field('$this'), '  ×'), { style: { ...looks.label, color: 'white' } }),
    ),
  );

/**
 * The same bar serves each of the listings. The count takes the free width and pushes both buttons
 * to the far end.
 */
const bar = view(
  { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text('label', mixed(field('products.length'), ' of ', field('total')), {
    style: { ...looks.label, flex: 1 },
    accessibilityLiveRegion: 'polite',
  }),
  quietButton('FilterTrigger', 'Filter'),
  quietButton('SortTrigger', 'Sort', {
    radioButton: true,
    applyButton: true,
    applyButtonStyle: { backgroundColor: INK },
    applyButtonTextStyle: { ...looks.label, color: 'white' },
    textStyle: looks.text,
  }),
);

/**
 * Used inside the success slot, so the products stay in view while more are fetched and only a
 * note is added.
 */
const isLoading = mixed(field('loading'));

/** Pages one after another, or each in the place of the one before. */
const listing = (pagination: string): Part =>
  member(
    'ProductIndexZone',
    {
      if: mixed(piped(field('query.paging'), ['onFalsy', 'none'], ['isEqualTo', pagination])),
      commerceDataSource,
      pagination,
    },
    notice('loading', 'One moment, we are looking through the rails …'),
    notice(
      'failure',
      'The rails can’t be reached at the moment.',
      quietButton('NextPageTrigger', 'Try again', turn),
    ),
    member(
      'SerializableView',
      { slot: 'success', style: { paddingHorizontal: 20, paddingVertical: 16, gap: 12 } },
      bar,
      chosen('c_color'),
      chosen('c_size'),
      member(
        'SerializableRepeater',
        { type: 'grid', columnWidthTable: { 0: 2 }, style: { marginHorizontal: -6 } },
        tile(mixed('/demo/zones/product/', field('id'))),
      ),
      text('text', 'Nothing here at the moment. Take a filter back, or look at another rail.', {
        else: mixed(field('total')),
      }),
      text('note', 'More is on its way …', { if: isLoading }),
      view(
        { flexDirection: 'row', justifyContent: 'center', gap: 8 },
        ...(pagination === 'replace'
          ? turnTriggers
          : [quietButton('NextPageTrigger', 'More', { ...turn, if: mixed(field('hasNextPage')) })]),
      ),
    ),
  );

/**
 * Without paging in the address, onFalsy puts in "none", so the third listing shows. With
 * ?paging=concatenate, as in the example, only the second condition holds. A value outside these
 * three matches none of them and leaves just the category. "replace" gets the triggers for turning
 * pages, the other two a "More" button for as long as there is a next page.
 */
export const page: Page = {
  path: '/demo/zones/listing/:categoryId',
  example: '/demo/zones/listing/clothing-tights_and_leggings?paging=concatenate',
  name: 'Rail by rail',
  about: 'A category with its filters and its order, page by page.',
  parts: [member('RoutingZone', {}, category, ...['replace', 'concatenate', 'none'].map(listing))],
};
