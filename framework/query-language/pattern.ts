import { loadOnce } from '@framework/load-once';
import type { RE2JS } from 're2js';
import type { PatternParts } from './pattern-parts';
import { startWork, work } from './pattern-time';
import { type PatternText, REG_EXP_LITERAL_TAG } from './tokens';

let engine: typeof import('./pattern-engine') | undefined;

/** Whoever has expressions with patterns brings the engine first. */
export const loadPatterns = loadOnce(async () => {
  engine = await import('./pattern-engine');
});

export const arePatternsLoaded = (): boolean => engine !== undefined;

/** Whether there is one anywhere in an expression, or in a document. */
export const hasPatterns = (document: unknown): boolean =>
  JSON.stringify(document)?.includes(`"${REG_EXP_LITERAL_TAG}"`) ?? false;

const MAX_SOURCE_LENGTH = 1_000;
function checkLength(source: string): void {
  if (source.length > MAX_SOURCE_LENGTH) throw new RangeError('The pattern is too long');
}

/** The states of a pattern times the letters of a text: some 100 ms for one search. */
const MAX_STEPS = 5_000_000;
const MAX_MILLISECONDS = 100;

const flagNames: ReadonlyMap<string, 'CASE_INSENSITIVE' | 'MULTILINE' | 'DOTALL'> = new Map([
  ['i', 'CASE_INSENSITIVE'],
  ['m', 'MULTILINE'],
  ['s', 'DOTALL'],
]);
/** They tell how matches are used, not what matches. */
const otherFlags = 'dguy';

function flagValue(re2: typeof RE2JS, flag: string): number {
  const name = flagNames.get(flag);
  if (name) return re2[name];
  if (otherFlags.includes(flag)) return 0;
  throw new SyntaxError(`Unknown flag of a pattern: ${flag}`);
}

/**
 * A regular expression whose time grows with the text alone, whatever a document brings. It looks ahead only from the start
 * of a text, and never back. One that can't be had throws.
 */
export class Pattern {
  readonly source: string;
  readonly flags: string;
  private readonly compiled: RE2JS;
  private readonly parts: PatternParts;
  private readonly ahead: ReadonlyArray<{ pattern: Pattern; isWanted: boolean }>;

  constructor({ source, flags }: PatternText) {
    if (!engine) throw new Error('Patterns have not been loaded');
    const { RE2JS: re2, toParts } = engine;
    checkLength(source);
    this.parts = toParts(source, { isByLines: flags.includes('m') });
    // A short one may stand for many repeats.
    checkLength(this.parts.source);
    this.ahead = this.parts.ahead.map(({ source, isWanted }) => ({
      pattern: new Pattern({ source, flags }),
      isWanted,
    }));
    const translated = re2.translateRegExp(this.parts.source);
    const anchored = flags.includes('y') ? `\\A(?:${translated})` : translated;
    const flagSum = [...flags].reduce((sum, flag) => sum | flagValue(re2, flag), 0);
    this.compiled = work(() => re2.compile(anchored, flagSum));
    this.source = source;
    this.flags = flags;
  }

  isIn(text: string): boolean {
    if (!this.canBeIn(text)) return false;
    this.checkSize(text);
    // The quicker `test()` misses matches in the engine of phones, which makes empty typed arrays of sets.
    return work(() => this.compiled.matcher(text).find());
  }

  /** Each search may read on to the end of the text, so that many of them could take minutes. */
  *matchesIn(text: string): Iterable<RegExpMatchArray> {
    if (this.ahead.some(({ pattern }) => pattern.compiled.groupCount() > 0))
      throw new SyntaxError('What a group has found ahead is not known');
    if (!this.canBeIn(text)) return;
    this.checkSize(text);
    const finish = startWork();
    const end = Date.now() + MAX_MILLISECONDS;
    try {
      for (const match of this.compiled.matchAll(text)) {
        if (Date.now() > end) throw new RangeError('The pattern takes too long');
        yield match;
      }
    } finally {
      finish();
    }
  }

  toString = (): string => `/${this.source}/${this.flags}`;

  /** Whether it passes what is tested beside the engine. */
  private canBeIn(text: string): boolean {
    const { least, most } = this.parts;
    const length = this.flags.includes('u') ? [...text].length : text.length;
    if (length < least || length > most) return false;
    return this.ahead.every(({ pattern, isWanted }) => pattern.isIn(text) === isWanted);
  }

  private checkSize(text: string): void {
    if (this.compiled.programSize() * text.length > MAX_STEPS) {
      throw new RangeError('The pattern is too large for the text');
    }
  }
}
