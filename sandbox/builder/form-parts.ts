import { type Expression, field, mixed, piped } from './expressions.ts';
import { INK, looks, member, text, view } from './members.ts';
import type { Part } from './page.ts';

export const LINE = '#8A8585';

/** What is wrong, once the shopper has been there. Its place is kept: a press is lost when its button moves away. */
export const hint = (name: string): Part =>
  text('note', mixed(piped(field(`touched.${name}`), ['ifElse', field(`errors.${name}`), ''])), {
    role: 'alert',
    style: { ...looks.note, minHeight: looks.note.lineHeight, flexGrow: 1, color: '#B3261E' },
  });

export const labelled = (label: string, ...parts: Part[]): Part =>
  view({ gap: 6 }, text('label', label, { 'aria-hidden': true }), ...parts);

export const input = (name: string, label: string, props: object): Part =>
  member('SerializableTextInput', {
    name,
    accessibilityLabel: label,
    debounceMilliseconds: 300,
    style: { ...looks.text, lineHeight: undefined, padding: 14, borderWidth: 1, borderColor: LINE },
    placeholderTextColor: '#757575',
    ...props,
  });

/** A rule: the words when the answer is no. */
export const unless = (answer: Expression, words: string) => mixed(piped(answer, ['ifElse', '', words]));

const pill = { height: 52, borderRadius: 26 };

/** A veil lies over it while the form isn't complete. */
export const send = (name: string): Part =>
  member(
    'SubmitFormTrigger',
    { accessibilityRole: 'button', style: { ...pill, justifyContent: 'center', backgroundColor: INK } },
    text('label', name, { style: { ...looks.label, color: 'white', textAlign: 'center' } }),
    member('SerializableView', {
      else: mixed(field('isValid')),
      style: {
        ...pill,
        position: 'absolute',
        inset: 0,
        backgroundColor: 'white',
        opacity: 0.65,
        pointerEvents: 'none',
      },
    }),
  );
