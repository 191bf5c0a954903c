/*
 * Checks which text a reader gets, and what becomes of its placeholders.
 */
import { chooseText, fillText } from './chosen-text';

const localization = [{ language: 'en', value: 'Hi' }];

// "en-AU" doesn't fall back to "en".
test.each([
  ['fr', 'Hello'],
  ['en', 'Hi'],
  ['en-AU', 'Hello'],
  [undefined, 'Hello'],
])('in the language %s the text reads "%s"', (language, expected) => {
  expect(chooseText({ text: 'Hello', localization }, language)).toBe(expected);
});

test('a number is read as a text', () => {
  expect(chooseText({ text: 20 })).toBe('20');
  expect(chooseText({ localization: [{ language: 'en', value: 0 }] }, 'en')).toBe('0');
});

// Inner braces are stripped from a key, so "{{first{Name}}" reads `firstName`, while a lone "}"
// ends the match. The number in `visits` and the inherited `constructor` give nothing.
test.each([
  ['Hi {{firstName}}', 'Hi Ada'],
  ['Hi {{lastName}}', 'Hi '],
  ['{{ firstName }}{{visits}}{{constructor}}', ''],
  ['{{first{Name}}', 'Ada'],
  ['{{first}Name}}', '{{first}Name}}'],
])('"%s" is shown to Ada as "%s"', (text, expected) => {
  expect(fillText(text, { firstName: 'Ada', visits: 5 })).toBe(expected);
});
