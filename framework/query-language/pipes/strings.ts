/*
 * Defines the pipes that work on text, as descriptors for the registry. Those that need nothing
 * but the input come from textPipe; insertion and replacementPipe serve the pairs that differ in
 * one function, and matches is written out. Whether an input that is no text gets in is settled by
 * the coerce option of the input guard, before the pipe itself runs. The replacing is left to
 * replaceIn, which also reads the references in the replacement.
 */
import { ok } from '@framework/cellary/result';
import type { Pattern } from '@framework/query-language/pattern';
import { replaceIn } from '@framework/query-language/replace';
import { definePipe, type PipeParameterDescriptor } from './descriptor';
import { alt, ensureRegExp, ensureString, inputString } from './guards';

/**
 * Lowers whatever follows the first character, so "wORLD" becomes "World". An empty text stays
 * empty, as slice doesn't fail on it. titleCase applies this to single words.
 */
const sentenceCase = (text: string) => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();

interface TextPipe {
  /**
   * Also decides the output type in textPipe: "stringLength" is the one that gives a number, so
   * renaming it there alone would declare a string.
   */
  identifier: string;
  aliases?: readonly string[];
  description: string;
  /** Also takes what is no text, as it reads in one. */
  coerce?: boolean;
  /**
   * May throw: decodeURIComponent does on "100%", and the tests expect that to end as the failure
   * "URI malformed".
   */
  change: (text: string) => string | number;
}

/**
 * coerce and change are taken out first, so that the rest can be spread into the descriptor.
 */
const textPipe = ({ coerce, change, ...texts }: TextPipe) =>
  definePipe({
    ...texts,
    pipedInputType: 'string',
    outputType: texts.identifier === 'stringLength' ? 'number' : 'string',
    inputGuard: inputString({ coerce }),
    parameterDescriptors: [],
    pipe: (text) => ok(change(text)),
  });

const text = (name: string, description: string): PipeParameterDescriptor<string> => ({
  name,
  description,
  type: 'string',
  guard: ensureString(),
});

/**
 * The side on which the text lands is up to insert; no blank is put between the two.
 */
const insertion = (
  identifier: string,
  description: string,
  parameter: PipeParameterDescriptor<string>,
  insert: (input: string, inserted: string) => string,
) =>
  definePipe({
    identifier,
    description,
    pipedInputType: 'string',
    outputType: 'string',
    inputGuard: inputString({ coerce: true }),
    parameterDescriptors: [parameter],
    pipe: (input, inserted) => ok(insert(input, inserted)),
  });

/**
 * Text is tried first and a pattern second, and a value that is neither gets the failure of the
 * second: replace :5 reports "expected RegExp, got 5".
 */
const textElsePattern = alt(ensureRegExp)(ensureString());
const patternElseText = alt(() => ensureString())(ensureRegExp());

/**
 * isForAll gets the searched value on each call, because for replace the answer depends on the
 * flags of the pattern.
 */
const replacementPipe = (
  identifier: string,
  description: string,
  guard: typeof textElsePattern,
  isForAll: (searched: string | Pattern) => boolean,
) =>
  definePipe({
    identifier,
    description,
    pipedInputType: 'string',
    outputType: 'string',
    inputGuard: inputString({ coerce: true }),
    parameterDescriptors: [
      {
        name: 'searchStringOrRegExp',
        description: 'The text or the regular expression to look for',
        type: 'string | RegExp',
        guard,
      },
      text('replaceString', 'What takes its place'),
    ],
    // With "a-b-c" and "+", the text "-" gives a+b-c and the pattern /-/g gives a+b+c. References
    // such as $& count after a search for text too, but $1 then stays as written, since there are
    // no groups.
    pipe: (input, searched, replacement) =>
      ok(replaceIn(input, { searched, replacement, isForAll: isForAll(searched) })),
  });

/**
 * The pipes for letter case, inserting and replacing coerce their input, so 42 | sentenceCase
 * gives "42". The others don't: 5 | trim fails.
 */
export const stringPipes = [
  textPipe({
    identifier: 'titleCase',
    description: 'Begins each word with a capital letter.',
    coerce: true,
    // Splitting at single blanks leaves an empty word between two of them, so joining restores the
    // spacing: "hello  wORLD" becomes "Hello  World". A tab or a line break begins no new word.
    change: (input) => input.split(' ').map(sentenceCase).join(' '),
  }),
  textPipe({
    identifier: 'sentenceCase',
    description: 'Begins the input with a capital letter.',
    coerce: true,
    change: sentenceCase,
  }),
  textPipe({
    identifier: 'upperCase',
    aliases: ['capitalCase'],
    description: 'Writes the input in capital letters.',
    coerce: true,
    // The result can be longer than the input: "straße" becomes "STRASSE".
    change: (input) => input.toUpperCase(),
  }),
  textPipe({
    identifier: 'lowerCase',
    description: 'Writes the input in small letters.',
    coerce: true,
    change: (input) => input.toLowerCase(),
  }),
  replacementPipe(
    'replace',
    'Replaces the first place where a text is found, or where a regular expression matches; with the flag g, all.',
    textElsePattern,
    (searched) => typeof searched !== 'string' && searched.flags.includes('g'),
  ),
  replacementPipe(
    'replaceAll',
    'Replaces every place where a text is found, or where a regular expression matches.',
    patternElseText,
    () => true,
  ),
  textPipe({
    identifier: 'trim',
    description: 'Removes blanks at both ends of the input.',
    change: (input) => input.trim(),
  }),
  textPipe({
    identifier: 'trimStart',
    description: 'Removes blanks at the beginning of the input.',
    change: (input) => input.trimStart(),
  }),
  textPipe({
    identifier: 'trimEnd',
    description: 'Removes blanks at the end of the input.',
    change: (input) => input.trimEnd(),
  }),
  insertion(
    'insertTextAfter',
    'Adds a text to the end of the input.',
    text('textToAppend', 'The text to add'),
    (input, inserted) => input + inserted,
  ),
  insertion(
    'insertTextBefore',
    'Puts a text in front of the input.',
    text('textToPrepend', 'The text to put there'),
    (input, inserted) => inserted + input,
  ),
  textPipe({
    identifier: 'stringLength',
    description: 'Gives the length of the input.',
    // Counts UTF-16 units, so many an emoji counts as 2.
    change: (input) => input.length,
  }),
  definePipe({
    identifier: 'matches',
    description: 'Tells whether a text or a regular expression is found in the input.',
    pipedInputType: 'string',
    outputType: 'boolean',
    inputGuard: inputString(),
    parameterDescriptors: [
      {
        name: 'searchPattern',
        description: 'The text or the regular expression to look for',
        type: 'string | RegExp',
        guard: patternElseText,
      },
    ],
    // A text is searched for literally and with regard to case; the empty text is found in any
    // input.
    pipe: (input, searched) =>
      ok(typeof searched === 'string' ? input.includes(searched) : searched.isIn(input)),
  }),
  textPipe({
    identifier: 'encodeURI',
    description: 'Writes the input so that it can be an address.',
    change: encodeURI,
  }),
  textPipe({
    identifier: 'encodeURIComponent',
    description: 'Writes the input so that it can be a part of an address.',
    change: encodeURIComponent,
  }),
  textPipe({
    identifier: 'decodeURI',
    description: 'Reads an address back as a text.',
    change: decodeURI,
  }),
  textPipe({
    identifier: 'decodeURIComponent',
    description: 'Reads a part of an address back as a text.',
    change: decodeURIComponent,
  }),
];
