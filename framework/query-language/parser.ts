/*
 * Reads expression text into tokens by recursive descent. A `Reader` moves one position through
 * the text: a group holds an operand and its pipes, and an argument of a pipe is an operand or
 * another group. What doesn't fit is thrown with its place, and `parseWith` turns that into a
 * failed `Result`, so callers of the exported parsers get no exception. These parsers differ in
 * what may stand around the value.
 */
import { fail, ok, type Result } from '@framework/cellary/result';
import { MAX_DEPTH } from './limits';
import {
  addPathToRoot,
  addPipes,
  type DataContext,
  type DqlExpression,
  makeEmptyRootToken,
  makeExternalScope,
  makeInspectScope,
  makeMergeField,
  makeNumberLiteral,
  makeParentScope,
  makePathElement,
  makePipeToken,
  makeRegExpLiteral,
  makeRootScope,
  makeStringLiteral,
  makeTaggedIndexedScope,
  makeThisScope,
  type PathElement,
  type PipeFunction,
  type StringLiteral,
  type ValueToken,
} from './tokens';
import { literalWords, NAME } from './words';

/**
 * The `y` flag ties each of these patterns to the reader's position. Without it a match could be
 * found further on, and the text before it would be skipped unnoticed.
 */
const BLANKS = /\s*/y;
/**
 * A point needs digits after it: of `5.` only the 5 is read. `1.5e3` gives 1500.
 */
const NUMBER = /-?\d+(?:\.\d+)?(?:e[+-]?\d+)?/y;
/**
 * There is no escape here: the next double quote ends the text, and a backslash is a plain
 * character.
 */
const DOUBLE_QUOTED = /"([^"]*)"/y;
/** A backslash counts only before a single quote. */
const SINGLE_QUOTED = /'((?:\\'|\\(?!')|[^'\\])*)'/y;
/** A slash after a backslash or within brackets doesn't end it. */
const PATTERN = /\/((?:\\.|\[(?:\\.|[^\]\\])*\]|[^/\\[])*)\/([A-Za-z]*)/sy;
/**
 * Its groups are the word, the level of `$parent[1]`, and the tag and index of `$(ListZone[1])`.
 * The look ahead keeps `$thisOne` from being read as `$this`.
 */
const SCOPE = /\$(?:(this|root|external|inspect)(?!\w)|parent\[(\d+)\]|\(([^)[]*)(?:\[(\d+)\])?\))/y;
const INDEX = /\[(-?\d+)\]/y;
const QUOTED_NAME = /\['(.*?)'\]/sy;

const scopes: Record<string, () => DataContext> = {
  this: makeThisScope,
  root: makeRootScope,
  external: makeExternalScope,
  inspect: makeInspectScope,
};

/** Reads a text from left to right. What it can't read, it throws with the place. */
class Reader {
  private at = 0;
  /**
   * Open groups only. It isn't lowered when a group throws, because the reader is given up then.
   */
  private depth = 0;
  private readonly text: string;

  constructor(text: string) {
    this.text = text;
  }

  /**
   * Each turn moves on or throws: plain text is only read where no group starts, so it takes at
   * least one character.
   */
  mixed(): DqlExpression {
    const tokens: ValueToken[] = [];
    while (this.at < this.text.length) {
      tokens.push(this.text.startsWith('{{', this.at) ? this.group() : this.plainText());
    }
    return tokens;
  }

  /**
   * Blanks may stand around the value here, while `pure` accepts none outside the braces.
   */
  embedded(): DqlExpression {
    this.match(BLANKS);
    const token = this.groupOrElse(() => this.value());
    this.match(BLANKS);
    return this.alone(token);
  }

  pure = (): DqlExpression => this.alone(this.group());

  quotedString(): StringLiteral {
    // Tested with `??`, so that a pair of quotes with nothing in it counts as a text. Only single
    // quotes have an escape to undo: `'it\'s'` becomes "it's".
    const quoted = this.match(DOUBLE_QUOTED)?.[1] ?? this.match(SINGLE_QUOTED)?.[1]?.replaceAll("\\'", "'");
    return quoted === undefined ? this.expected('A text in quotes') : makeStringLiteral(quoted);
  }

  /**
   * Refuses anything left over: `{{ title }}!` fails with "The end expected at 11".
   */
  private alone(token: ValueToken): DqlExpression {
    return this.at === this.text.length ? [token] : this.expected('The end');
  }

  private plainText(): ValueToken {
    const start = this.at;
    const end = this.text.indexOf('{{', start);
    this.at = end < 0 ? this.text.length : end;
    return makeStringLiteral(this.text.slice(start, this.at));
  }

  private group(): ValueToken {
    if (!this.take('{{')) return this.expected('"{{"');
    this.depth += 1;
    if (this.depth > MAX_DEPTH) return this.expected('Less nesting');
    this.match(BLANKS);
    const value = this.value();
    this.match(BLANKS);
    if (!this.take('}}')) return this.expected('"}}"');
    this.depth -= 1;
    return value;
  }

  private groupOrElse(read: () => ValueToken): ValueToken {
    return this.text.startsWith('{{', this.at) ? this.group() : read();
  }

  private value(): ValueToken {
    const operand = this.operand();
    const pipes: PipeFunction[] = [];
    while (this.takeAfterBlanks('|')) pipes.push(this.pipe());
    return pipes.length > 0 ? addPipes(operand, pipes) : operand;
  }

  private pipe(): PipeFunction {
    this.match(BLANKS);
    const [name] = this.match(NAME) ?? this.expected('The name of a pipe');
    const args: ValueToken[] = [];
    // An argument without braces can't have pipes of its own. In `a | b :c | d` the pipe `d`
    // follows `b`; to apply it to `c`, write `b :{{ c | d }}`.
    while (this.takeAfterBlanks(':')) args.push(this.groupOrElse(() => this.operand()));
    return makePipeToken(name, args);
  }

  /**
   * The order matters: a field is tried last, as it is the one that throws when nothing fits.
   */
  private operand(): ValueToken {
    const next = this.text[this.at];
    if (next === '"' || next === "'") return this.quotedString();
    const pattern = this.match(PATTERN);
    if (pattern) return makeRegExpLiteral({ source: pattern[1] ?? '', flags: pattern[2] ?? '' });
    const number = this.match(NUMBER);
    if (number) return makeNumberLiteral(Number(number[0]));
    return this.word() ?? this.field();
  }

  /**
   * A name that isn't a literal word is put back, so that `field` can read it again from its
   * start.
   */
  private word(): ValueToken | undefined {
    const start = this.at;
    const word = literalWords.get(this.match(NAME)?.[0] ?? '');
    if (!word) this.at = start;
    return word;
  }

  /**
   * A scope may stand alone, as in `$this`. Without one, at least a first name is needed, and the
   * scope is left to `makeEmptyRootToken`.
   */
  private field(): ValueToken {
    const scope = this.scope();
    const first = scope ? undefined : (this.bracketed() ?? this.name('A value'));
    const path = first ? [first] : [];
    for (let step = this.step(); step; step = this.step()) path.push(step);
    return makeMergeField(addPathToRoot(makeEmptyRootToken(scope))(path));
  }

  private scope(): DataContext | undefined {
    const found = this.match(SCOPE);
    if (!found) return undefined;
    const [, word = '', level, tag = '', index = 0] = found;
    // The level is still text here, so `$parent[0]` passes this test too.
    if (level) return makeParentScope(Number(level));
    return scopes[word]?.() ?? makeTaggedIndexedScope(tag, Number(index));
  }

  /**
   * Undefined ends the path, but a dot promises a name and throws if none follows.
   */
  private step = (): PathElement | undefined =>
    this.take('.') ? this.name('The name of a field') : this.bracketed();

  private bracketed(): PathElement | undefined {
    // An index stays text, like any other name in a path: `sizes[1]` gives the steps "sizes" and
    // "1".
    const name = (this.match(INDEX) ?? this.match(QUOTED_NAME))?.[1];
    return name === undefined ? undefined : makePathElement(name);
  }

  private name(what: string): PathElement {
    const [name] = this.match(NAME) ?? this.expected(what);
    return makePathElement(name);
  }

  private take(expected: string): boolean {
    const isThere = this.text.startsWith(expected, this.at);
    if (isThere) this.at += expected.length;
    return isThere;
  }

  /**
   * The blanks are put back if the sign isn't there, so a look ahead that fails changes nothing.
   */
  private takeAfterBlanks(expected: string): boolean {
    const start = this.at;
    this.match(BLANKS);
    const isThere = this.take(expected);
    if (!isThere) this.at = start;
    return isThere;
  }

  /**
   * The patterns are shared by all readers and keep their own `lastIndex`, so it has to be set
   * before each use.
   */
  private match(pattern: RegExp): RegExpExecArray | undefined {
    pattern.lastIndex = this.at;
    const found = pattern.exec(this.text) ?? undefined;
    this.at += found?.[0].length ?? 0;
    return found;
  }

  /**
   * The type `never` lets this stand after `??` where a value is needed.
   */
  private expected(what: string): never {
    throw new SyntaxError(`${what} expected at ${this.at}`);
  }
}

const parseWith =
  <Read>(read: (reader: Reader) => Read) =>
  (text: string): Result<Read, string> => {
    try {
      return ok(read(new Reader(text)));
    } catch (error) {
      return fail((error as Error).message);
    }
  };

/** Plain text with groups in it, as in "Hello {{ firstName }}!". */
export const parseMixedExpression = parseWith((reader) => reader.mixed());

/** Exactly one group. */
export const parsePureExpression = parseWith((reader) => reader.pure());

/** One group, or what could stand in it. */
export const parseEmbeddedExpression = parseWith((reader) => reader.embedded());

/**
 * Reads the quoted text at the start and doesn't check what comes after the closing quote.
 */
export const quotedStringLiteralTokenParser = parseWith((reader) => reader.quotedString());
