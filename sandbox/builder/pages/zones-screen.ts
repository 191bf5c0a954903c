/*
 * Builds a page of coloured chapters with a table of contents above them and the same table again
 * below. The array of chapters is the one source: each chapter is drawn once as a section and once
 * in either table as a row that leads to it. Row and section find each other by the chapter's id
 * alone, and both follow the order of the array.
 */
import { button, heading, member, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';

interface Chapter {
  /**
   * Becomes the anchorHref of the row and the nativeID of the section, so it has to be unique
   * among the chapters.
   */
  id: string;
  title: string;
  /**
   * Fills the whole section behind picture and words.
   */
  color: string;
  /** A range that the shop has pictures of. */
  range: string;
  text: string;
  /**
   * A chapter may go without, as 'rest' does; its section then ends with the words.
   */
  button?: Part;
}

const chapters: Chapter[] = [
  {
    id: 'warm-up',
    title: 'Warm up',
    color: '#FFDFD7',
    range: 'tempo',
    text: 'Five minutes of easy steps wake up hips, knees and ankles. Let the shoulders roll along, and begin to breathe through the nose.',
    button: button('ModalTrigger', 'Answer a question', { modalId: 'question' }),
  },
  {
    id: 'strength',
    title: 'Strength',
    color: '#F9F7F7',
    range: 'ridge',
    text: 'Three rounds of squats, planks and lunges, ten of each. Rest for a minute between the rounds. The last two of ten may feel heavy, never sharp.',
    button: button('ExternalActionTrigger', 'Tell us that you are in', {
      actionName: 'ShowNote',
      parameters: ['See you on the mat'],
    }),
  },
  {
    id: 'stretch',
    title: 'Stretch',
    color: '#DDE5DC',
    range: 'drift',
    text: 'Hold each stretch for five slow breaths. What was tight yesterday may be open today, so begin anew each time.',
    button: button('MessagingPermissionsTrigger', 'Remind me tomorrow', { permissionRequestor: 'device' }),
  },
  {
    id: 'rest',
    title: 'Rest',
    color: '#F1ECE8',
    range: 'halo',
    text: 'Muscles grow while you sleep. Put the phone away an hour earlier than usual, and drink a glass of water.',
  },
];

const entry = ({ id, title }: Chapter): Part =>
  member(
    'AnchorTrigger',
    {
      anchorHref: id,
      style: { minHeight: 48, justifyContent: 'center', borderTopWidth: 1, borderColor: '#DBDBDB' },
    },
    text('label', title),
  );

const contents = (title: string): Part =>
  view({ padding: 20, gap: 12 }, text('title', title, heading), view({}, ...chapters.map(entry)));

/**
 * The chapter's own text is renamed to words because the helper text is called in here. A range of
 * 'tempo' gives the picture /images/stories/tempo.jpg?sw=800.
 */
const chapter = ({ id, title, color, range, text: words, button: press }: Chapter): Part =>
  member(
    'SerializableView',
    { nativeID: id, style: { backgroundColor: color } },
    member('SerializableImage', {
      source: `/images/stories/${range}.jpg?sw=800`,
      alt: '',
      style: { width: '100%', aspectRatio: 5 / 4 },
    }),
    view(
      { padding: 20, paddingBottom: 40, gap: 16 },
      text('headline', title, heading),
      text('text', words),
      ...(press ? [press] : []),
    ),
  );

export const page: Page = {
  path: '/demo/zones/screen',
  name: 'Half an hour for you',
  about: 'Its contents lead down the page, and its buttons ask the app around it.',
  parts: [contents('What comes when'), ...chapters.map(chapter), contents('Once more?')],
};
