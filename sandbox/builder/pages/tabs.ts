/*
 * Turns a list of days into a page of tabs. The same list gives the number of tabs, the row of
 * triggers and the tabs themselves, so a day added to it appears in all three. The zone holds the
 * current tab, which the bars under the triggers and the note at the bottom read.
 */
import { field, mixed, piped } from '../expressions.ts';
import { heading, INK, looks, member, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';

/**
 * The range is no text for the shopper: it completes the picture's path, so "drift" needs
 * /images/stories/drift.jpg.
 */
interface Day {
  name: string;
  title: string;
  about: string;
  range: string;
  more: string;
}

/**
 * The order counts, as a day's place gives its tab number: Friday 1, Saturday 2, Sunday 3.
 */
const days: Day[] = [
  {
    name: 'Friday',
    title: 'Leave early',
    about: 'Something soft for the train, and a layer for the platform.',
    range: 'drift',
    more: 'One bag, two outfits, no iron. The shoes go on your feet.',
  },
  {
    name: 'Saturday',
    title: 'Up the hill',
    about: 'Layers that come off one by one, the further up you get.',
    range: 'summit',
    more: 'Water, a hat, and something dry for the way down.',
  },
  {
    name: 'Sunday',
    title: 'Stay in',
    about: 'The softest things we make, and no plan at all.',
    range: 'halo',
    more: 'Nothing. It is Sunday.',
  },
];

/** Inside a trigger its own number is nearest, and the zone's next. */
const isCurrent = mixed(piped(field('tabID'), ['isEqualTo', field('$parent[1].currentTab')]));

/**
 * Shared by the dark and the pale bar, so that changing tabs swaps a colour and moves nothing.
 */
const bar = { height: 3, marginTop: 10, borderRadius: 2 };

/**
 * The index starts at 0 and the tab numbers at 1, hence the addition. The two bars test the same
 * condition, one with if and one with else, so one of them is there at a time.
 */
const trigger = ({ name }: Day, index: number): Part =>
  member(
    'TabTrigger',
    { tabID: index + 1, accessibilityRole: 'tab', style: { flex: 1, paddingTop: 14 } },
    text('label', name, { style: { ...looks.label, textAlign: 'center' } }),
    member('SerializableView', { if: isCurrent, style: { ...bar, backgroundColor: INK } }),
    member('SerializableView', { else: isCurrent, style: { ...bar, backgroundColor: '#E7E3E3' } }),
  );

const tab = ({ title, about, range, more }: Day): Part =>
  member(
    'TabView',
    {},
    member('SerializableImage', {
      source: `/images/stories/${range}.jpg?sw=1000`,
      accessibilityLabel: 'Three outfits for the day',
      style: { width: '100%', aspectRatio: 4 / 5 },
      smStyle: { aspectRatio: 5 / 4 },
    }),
    view(
      { padding: 20, gap: 8 },
      text('headline', title, heading),
      text('text', about),
      member(
        'SerializableAccordion',
        { title: 'What to pack', titleTextStyle: looks.label, paddingHorizontal: 0, padding: 16 },
        text('text', more),
      ),
    ),
  );

/**
 * Triggers and tabs are mapped from the days in the same order, which keeps each trigger with its
 * tab. The total in the note is written in when the page is built, the current number is a field.
 */
export const page: Page = {
  path: '/demo/tabs',
  name: 'A long weekend',
  about: 'Three days on one page, and a press leads from one to the other.',
  parts: [
    member(
      'TabZone',
      { numberOfTabs: days.length },
      member(
        'SerializableView',
        { role: 'tablist', style: { flexDirection: 'row', paddingHorizontal: 20 } },
        ...days.map(trigger),
      ),
      member('TabContainer', {}, ...days.map(tab)),
      view(
        { padding: 20, paddingTop: 0 },
        text('note', mixed('Day ', field('currentTab'), ` of ${days.length}`)),
      ),
    ),
  ],
};
