import { field, mixed, piped } from '../expressions.ts';
import { heading, INK, looks, member, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';

const commerceDataSource = {
  selectedSource: '1',
  id: { value: 'clothing', shouldUseRoute: true },
  query: { shouldUseRoute: true },
};

const notice = (slot: string, value: string | object[], ...parts: Part[]): Part =>
  member(
    'SerializableView',
    { slot, style: { minHeight: 320, padding: 20, gap: 16, alignItems: 'flex-start' } },
    text('text', value, { accessibilityLiveRegion: 'polite' }),
    ...parts,
  );

const pill = { minHeight: 44, justifyContent: 'center', paddingHorizontal: 20, borderRadius: 22 };

const trigger = (type: string, name: string, props: object = {}): Part =>
  member(
    type,
    { accessibilityRole: 'button', style: { ...pill, borderWidth: 1, borderColor: INK }, ...props },
    text('label', name),
  );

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

const tile = member(
  'LinkTrigger',
  { href: mixed('/demo/zones/product/', field('id')), style: { padding: 6, gap: 4 } },
  member('SerializableImage', {
    source: mixed(field('images[0].uri')),
    alt: '',
    style: { width: '100%', height: 240, borderRadius: 12 },
  }),
  text('label', mixed(field('title')), { numberOfLines: 1 }),
  text('note', mixed(piped(field('price'), ['currency']))),
);

const bar = view(
  { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text('label', mixed(field('products.length'), ' of ', field('total')), {
    style: { ...looks.label, flex: 1 },
    accessibilityLiveRegion: 'polite',
  }),
  trigger('FilterTrigger', 'Filter'),
  trigger('SortTrigger', 'Sort', {
    radioButton: true,
    applyButton: true,
    applyButtonStyle: { backgroundColor: INK },
    applyButtonTextStyle: { ...looks.label, color: 'white' },
    textStyle: looks.text,
  }),
);

const isLoading = mixed(field('loading'));
const turn = { debounceInterval: 300 };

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
      trigger('NextPageTrigger', 'Try again', turn),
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
        tile,
      ),
      text('text', 'Nothing here at the moment. Take a filter back, or look at another rail.', {
        else: mixed(field('total')),
      }),
      text('note', 'More is on its way …', { if: isLoading }),
      view(
        { flexDirection: 'row', justifyContent: 'center', gap: 8 },
        ...(pagination === 'replace'
          ? [trigger('PreviousPageTrigger', 'Previous', { ...turn, if: mixed(field('hasPrevPage')) })]
          : []),
        trigger('NextPageTrigger', pagination === 'replace' ? 'Next' : 'More', {
          ...turn,
          if: mixed(field('hasNextPage')),
        }),
      ),
    ),
  );

export const page: Page = {
  path: '/demo/zones/listing/:categoryId',
  example: '/demo/zones/listing/clothing-tights_and_leggings?paging=concatenate',
  name: 'Rail by rail',
  about: 'A category with its filters and its order, page by page.',
  parts: [member('RoutingZone', {}, category, ...['replace', 'concatenate', 'none'].map(listing))],
};
