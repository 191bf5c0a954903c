/*
 * Shows the ways to leave a page and what a page can learn from the app around it. Small helpers
 * build the sections, cards, links and buttons, and the page sets them one below the other. Two
 * kinds of values come from outside: the range from the address, and the reader's details from the
 * app, and each is read inside the zone that provides it.
 */
import { field, mixed, piped } from '../expressions.ts';
import { heading, looks, member, text, view } from '../members.ts';
import { numberFor } from '../number-for.ts';
import type { Page, Part } from '../page.ts';

/**
 * Used both as the page's address and for the number in the story link, so that card leads to this
 * same page.
 */
const path = '/demo/links';
/**
 * Used twice: as the keys that the zone is asked for, and as the fields that its rows read. One
 * list keeps the two in step.
 */
const names = ['greeting', 'firstName', 'runClub'];

/**
 * The parts are optional: the section about the wishlist has none, and its outlet follows as a
 * part of the page itself, outside the section's padding.
 */
const section = (name: string, about: string, ...parts: Part[]): Part =>
  view(
    { paddingHorizontal: 20, paddingTop: 32, gap: 12 },
    view({ gap: 4 }, text('title', name, heading), text('text', about)),
    ...parts,
  );

/**
 * Returns props and not a part, so that each card can spread them into its own type of trigger and
 * add an `href`.
 */
const card = (color: string) => ({
  style: { padding: 20, gap: 4, backgroundColor: color },
  smStyle: { flex: 1 },
});

/**
 * A column that becomes a row through `smStyle`, where the `flex: 1` of each card gives them equal
 * widths.
 */
const cards = (...parts: Part[]): Part =>
  member('SerializableView', { style: { gap: 12 }, smStyle: { flexDirection: 'row' } }, ...parts);

/**
 * The type decides what a press does; there is no address to pass, as both uses lead back.
 */
const button = (type: string, title: string): Part =>
  member(
    type,
    { style: { flex: 1, alignItems: 'center', padding: 16, borderWidth: 1, borderColor: '#333132' } },
    text('label', title),
  );

/** Read out as a link, and as wide as its words. */
const outside = (href: string, title: string): Part =>
  member(
    'LinkTrigger',
    { href, style: { alignSelf: 'flex-start', paddingVertical: 8 } },
    text('label', title, { style: { ...looks.label, textDecorationLine: 'underline' } }),
  );

/**
 * Without a range in the address, or with an empty one, this gives `ridge`: the card then reads
 * "Shop Ridge" and leads to `/shop/pindex/collection-ridge`.
 */
const range = piped(field('query.range'), ['onFalsy', 'ridge']);

/**
 * The cards stand in a `RoutingZone` because `range` reads the query. The rows stand in the
 * `LocalDynamicDataZone` for the same reason: their fields are the names that it was asked for.
 */
export const page: Page = {
  path,
  name: 'Ways in and out',
  about: 'Links, ways back, and what the app tells a page of its reader.',
  parts: [
    view(
      { paddingHorizontal: 20, paddingVertical: 36, gap: 8, backgroundColor: '#DDE5DC' },
      text('headline', 'Where to next?', heading),
      text('text', 'A page leads on, and back. Inside a story it also hears who is reading.'),
    ),
    section(
      'Onwards',
      'Touch a card anywhere.',
      member(
        'RoutingZone',
        {},
        cards(
          member(
            'LinkTrigger',
            { ...card('#FFDFD7'), href: mixed('/shop/pindex/collection-', range) },
            text('title', mixed('Shop ', piped(range, ['titleCase']))),
            text('note', 'Chosen by the address of this page'),
          ),
          member(
            'LinkOpacityTrigger',
            { ...card('#F9F7F7'), href: `/discover/page-${numberFor(path)}` },
            text('title', 'Read it as a story'),
            text('note', 'The same page, within the magazine'),
          ),
        ),
      ),
    ),
    section(
      'Out of the app',
      'To the browser, and to people.',
      outside('https://run-clubs.example/bondi', 'The run club of Bondi'),
      outside('tel:+61255500100', 'Call us'),
      outside('mailto:hello@solvane.example', 'Write to us'),
    ),
    section(
      'What the app tells',
      'A name that it knows nothing of stands for itself.',
      member(
        'LocalDynamicDataZone',
        { localDynamicDataKeys: names },
        ...names.map((name) =>
          view(
            { flexDirection: 'row', paddingVertical: 12, borderTopWidth: 1, borderColor: '#E7E3E3' },
            text('note', name, { style: { ...looks.note, width: 120 } }),
            text('label', mixed(field(name))),
          ),
        ),
      ),
    ),
    section('A part of the app', 'Stories have room for your wishlist.'),
    member('PortalOutlet', { name: 'feeds-wishlist-portal' }),
    section(
      'And back',
      'To wherever you came from.',
      view(
        { flexDirection: 'row', gap: 12 },
        button('BackTrigger', 'Go back'),
        button('PopTrigger', 'Leave'),
      ),
    ),
    view({ height: 40 }),
  ],
};
