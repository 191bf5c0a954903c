import { field, mixed, piped } from './expressions.ts';
import { heading, INK, looks, member, pill, quietButton, text, view } from './members.ts';
import type { Part } from './page.ts';

export const turn = { debounceInterval: 300 };

/** Leads to the pages of a listing that there are. */
export const turnTriggers = [
  quietButton('PreviousPageTrigger', 'Previous', { ...turn, if: mixed(field('hasPrevPage')) }),
  quietButton('NextPageTrigger', 'Next', { ...turn, if: mixed(field('hasNextPage')) }),
];

/** A product of a listing, which leads to its own page. */
export const tile = (href: object[], price = piped(field('price'), ['currency'])): Part =>
  member(
    'LinkTrigger',
    { href, style: { padding: 6, gap: 4 } },
    member('SerializableImage', {
      source: mixed(field('images[0].uri')),
      alt: '',
      style: { width: '100%', height: 240, borderRadius: 12 },
    }),
    text('label', mixed(field('title')), { numberOfLines: 1 }),
    text('note', mixed(price)),
  );

/** A rating. It is also read out, so that it has no long tail. */
export const stars = (path: string, itemSize: number): Part =>
  member('SerializableReviewIndicator', {
    value: mixed(piped(field(path), ['toFixed', 1], ['toNumber'])),
    itemSize,
    itemColor: INK,
  });

/** What a shopper says of the product around it. */
export const review = (style: object): Part =>
  view(
    { gap: 4, ...style },
    stars('rating', 14),
    text('label', mixed(field('title'))),
    text('text', mixed(field('text'))),
    text('note', mixed(field('user.name'))),
  );

/** Stands for what the text below it names. */
export const thumbnail = (source: object[]): Part =>
  member('SerializableImage', {
    source,
    alt: '',
    style: { width: '100%', aspectRatio: 4 / 5, borderRadius: 12 },
  });

/** The product of the zone around it, with its picture above or beside what is told of it. */
export const productDetails = (...parts: Part[]): Part =>
  member(
    'SerializableView',
    { slot: 'success', smStyle: { flexDirection: 'row' } },
    member('SerializableImage', {
      source: mixed(field('images[0].uri')),
      alt: 'The product from the front',
      style: { width: '100%', aspectRatio: 4 / 5 },
      smStyle: { width: '50%' },
    }),
    view(
      { padding: 20, gap: 16, flexShrink: 1 },
      text('headline', mixed(field('title')), heading),
      text('title', mixed(piped(field('price'), ['currency']))),
      ...parts,
    ),
  );

const valueName = (color: string): Part =>
  text('label', mixed(field('name')), { style: { ...looks.label, color, textAlign: 'center' } });

/** The values of an option of the product around it, of which the shopper takes one. */
export function option(place: number, id: string): Part {
  const chosen = field(`$(ProductZone).selectedOptions.${id}`);
  const isChosen = mixed(piped(field('value'), ['isEqualTo', chosen]));
  const name = id.toLowerCase();
  const data = mixed(field(`options[${place}].values`));
  const value = { ...pill, minWidth: 56 };
  return view(
    { gap: 8 },
    // A shop may know a value by another word than its shoppers do.
    member(
      'SerializableRepeater',
      { type: 'list', data },
      text('note', mixed(piped(name, ['titleCase']), ' ', field('name')), { if: isChosen }),
    ),
    text('note', `Choose a ${name}`, { else: mixed(chosen) }),
    member(
      'SerializableRepeater',
      { type: 'list', data, style: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } },
      member(
        'SelectOptionTrigger',
        { accessibilityRole: 'button', name: id, value: mixed(field('value')) },
        member(
          'SerializableView',
          { if: isChosen, style: { ...value, backgroundColor: INK } },
          valueName('white'),
        ),
        member('SerializableView', { else: isChosen, style: value }, valueName(INK)),
      ),
    ),
  );
}
