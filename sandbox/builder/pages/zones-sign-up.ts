/*
 * Describes a sign-up page whose form checks its fields, looks up the chosen size and shows what
 * the service answers. Nothing is computed here: expressions made with field, mixed and piped
 * stand in the properties and name values such as values.size or data.received, to be filled in
 * when the page is drawn. Fields write into the form's values under their names, and the endpoint
 * zones read these for addresses and bodies. A name such as 'email' therefore has to be the same
 * in the input, its hint, its rules, the request body and the answer.
 */
import { field, mixed, pattern, piped } from '../expressions.ts';
import { hint, input, LINE, labelled, send, unless } from '../form-parts.ts';
import { heading, INK, looks, member, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';

/**
 * An underlined text that acts as a button; the type decides what a press does, and props carry
 * what that trigger needs. Props are spread last, so a style given there replaces the alignment as
 * a whole.
 */
const link = (type: string, title: string, props: object = {}): Part =>
  member(
    type,
    { accessibilityRole: 'button', style: { alignSelf: 'flex-start' }, ...props },
    text('note', title, { style: { ...looks.note, color: INK, textDecorationLine: 'underline' } }),
  );

/**
 * One template for all sizes: the repeater below gets it as its child, and the fields value,
 * selected and label are those of the row being drawn.
 */
const option = member(
  'RadioButtonComponent',
  {
    value: mixed(field('value')),
    selected: mixed(field('selected')),
    style: {
      flexDirection: 'row-reverse',
      justifyContent: 'flex-end',
      alignItems: 'center',
      gap: 14,
      padding: 12,
      borderWidth: 1,
      borderColor: LINE,
      // Neighbours share a line.
      marginBottom: -1,
      selectedButtonColor: INK,
    },
  },
  text('text', mixed(field('label'))),
);

/**
 * The group starts with 's', and the zone below it asks again when the form is updated: choosing
 * Medium leads to /demo-api/visits?size=m. Its slots show the waiting, the count or the failure.
 * The link at the end sets the field by name, so its value 'l' has to be an id from the list.
 */
const sizes = labelled(
  'Size',
  member(
    'RadioGroupComponent',
    {
      name: 'size',
      defaultValue: 's',
      accessibilityRole: 'radiogroup',
      accessibilityLabel: 'Size',
      values: [
        { id: 's', title: 'Small' },
        { id: 'm', title: 'Medium' },
        { id: 'l', title: 'Large' },
      ],
    },
    member('SerializableRepeater', { type: 'list', data: mixed(field('options')) }, option),
  ),
  member(
    'EndpointZone',
    {
      if: mixed(field('values.size')),
      requestOn: 'update',
      url: mixed('/demo-api/visits?size=', field('values.size')),
    },
    text('note', 'Counting …', { slot: 'loading' }),
    text('note', mixed('Looks at this size so far: ', field('data.visits')), { slot: 'success' }),
    text('note', 'Nobody has counted this size.', { slot: 'failure' }),
  ),
  link('SetFormValueTrigger', 'Between two sizes? Take the large one', { name: 'size', value: 'l' }),
);

/**
 * The sent form as one encoded string, from which the answer cuts its words. From
 * name=Ada&email=ada%40example.com&size=s the first pattern keeps Ada and drops all that follows,
 * which relies on the name coming first in the body. The second also drops what stands before the
 * address and keeps ada%40example.com. Decoding comes last, so that an encoded & within a name
 * doesn't end it early.
 */
const received = field('data.received');

/** The service answers with the form as it has come. */
const answer = member(
  'EndpointZone',
  {
    requestOn: 'submit',
    url: '/demo-api/sign-up',
    method: 'POST',
    body: Object.fromEntries(['name', 'email', 'size'].map((name) => [name, mixed(field(`values.${name}`))])),
  },
  text('note', 'One moment …', { slot: 'loading' }),
  member(
    'SerializableView',
    { slot: 'success', role: 'status', style: { padding: 20, gap: 4, backgroundColor: '#DDE5DC' } },
    text(
      'title',
      mixed(
        piped(received, ['replace', pattern('name=([^&]*).*'), '$1'], ['decodeURIComponent']),
        ', you are on the list.',
      ),
    ),
    text(
      'text',
      mixed(
        'We write to ',
        piped(received, ['replace', pattern('.*email=([^&]*).*'), '$1'], ['decodeURIComponent']),
        ' first.',
      ),
    ),
  ),
  text('text', 'That didn’t reach us. Press again.', { slot: 'failure', role: 'alert' }),
);

/**
 * The count of visitors stands outside the form, as it needs none of its values; sizes, the send
 * button and the answer stand inside it, since they read or send them. The name is trimmed before
 * its check, so blanks alone count as no name. The address has two rules, one for an empty field
 * and one for its shape: ada@example fails the second, as no dot follows the @.
 */
export const page: Page = {
  path: '/demo/zones/sign-up',
  name: 'First in line',
  about: 'A form that checks itself, and says what became of it.',
  parts: [
    member('SerializableImage', {
      source: '/images/banners/summit.jpg?sw=1000',
      accessibilityLabel: 'Three outfits of the Summit range',
      style: { width: '100%', aspectRatio: 5 / 3 },
    }),
    view(
      { padding: 20, gap: 8 },
      text('headline', 'First in line', heading),
      text(
        'text',
        'The next range is a small one. Leave your name, and you see it a day before everyone else.',
      ),
      member(
        'EndpointZone',
        { url: '/demo-api/visits' },
        text('note', 'Counting …', { slot: 'loading' }),
        text('note', mixed('You are visitor number ', field('data.visits'), '.'), { slot: 'success' }),
        text('note', 'We have lost count of our visitors.', { slot: 'failure' }),
      ),
    ),
    member(
      'FormZone',
      { style: { paddingHorizontal: 20, paddingBottom: 40, gap: 24 } },
      labelled(
        'Name',
        input('name', 'Name', {
          autoComplete: 'name',
          placeholder: 'Ada',
          validationRules: [unless(piped(field('values.name'), ['trim']), 'Tell us your name.')],
        }),
        view(
          { flexDirection: 'row' },
          hint('name'),
          link('ResetFormValueTrigger', 'Clear the name', { name: 'name' }),
        ),
      ),
      labelled(
        'E-mail',
        input('email', 'E-mail', {
          autoComplete: 'email',
          autoCapitalize: 'none',
          keyboardType: 'email-address',
          placeholder: 'ada@example.com',
          validationRules: [
            unless(field('values.email'), 'We need an address to write to.'),
            unless(
              piped(field('values.email'), ['matches', pattern('^[^@\\s]+@[^@\\s]+\\.[^@\\s]+$')]),
              'An address looks like ada@example.com.',
            ),
          ],
        }),
        hint('email'),
      ),
      sizes,
      view(
        { gap: 8 },
        send('Save me a place'),
        view(
          { flexDirection: 'row', gap: 20 },
          link('SetFormTouchedTrigger', 'What is missing?'),
          link('SetFormUntouchedTrigger', 'Hide the hints'),
        ),
      ),
      answer,
    ),
  ],
};
