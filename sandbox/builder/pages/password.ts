/*
 * Builds the page with a sign-up form in which each field brings its own rule, message and hint.
 * What is typed lands under the form's values by the name of its input, so 'values.password' and
 * 'values.reminder' must change along with those names. The endpoint sits inside the form, posts
 * on submit, and has one line of text for success and one for failure.
 */
import { field, pattern, piped } from '../expressions.ts';
import { hint, input, labelled, send, unless } from '../form-parts.ts';
import { heading, member, text, view } from '../members.ts';
import type { Page } from '../page.ts';

/**
 * The patterns are written in strings, hence the doubled backslashes. "Abcdefg1" matches with
 * exactly eight characters, while "abcdefg1" lacks a capital and "Abcdef 1" has a space, which \S
 * refuses. For the reminder, [\s\S] also counts line breaks, which a dot would not, and the lower
 * bound of 0 lets it stay empty.
 */
export const page: Page = {
  path: '/demo/password',
  name: 'A word of your own',
  about: 'A form that only takes a good password.',
  parts: [
    view(
      { padding: 20, gap: 8 },
      text('headline', 'A word of your own', heading),
      text('text', 'Eight letters or more, one of them a capital, and a number. We keep none of it.'),
    ),
    member(
      'FormZone',
      { style: { paddingHorizontal: 20, paddingBottom: 40, gap: 24 } },
      labelled(
        'Password',
        input('password', 'Password', {
          secureTextEntry: true,
          autoCapitalize: 'none',
          autoComplete: 'new-password',
          validationRules: [
            unless(
              piped(field('values.password'), ['matches', pattern('^(?=.*[A-Z])(?=.*\\d)\\S{8,}$')]),
              'That one is too easy to guess.',
            ),
          ],
        }),
        hint('password'),
      ),
      labelled(
        'A hint for yourself',
        input('reminder', 'A hint for yourself', {
          multiline: true,
          validationRules: [
            unless(
              piped(field('values.reminder'), ['matches', pattern('^[\\s\\S]{0,2000}$')]),
              'That is more than we can keep.',
            ),
          ],
        }),
        hint('reminder'),
      ),
      send('Try it'),
      member(
        'EndpointZone',
        { requestOn: 'submit', url: '/demo-api/sign-up', method: 'POST' },
        text('text', 'Nobody guesses that.', { slot: 'success', role: 'status' }),
        text('text', 'That didn’t reach us. Press again.', { slot: 'failure', role: 'alert' }),
      ),
    ),
  ],
};
