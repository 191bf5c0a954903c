/** A letter, a set of letters, or a sign such as a bracket. */
const ATOM = String.raw`\\(?:x[\da-f]{2}|u(?:[\da-f]{4}|\{[\da-f]+\})|c[a-z]|p\{[^}]*\}|[^])|\[(?:\\[^]|[^\]\\])*\]|[^]`;
const REPEAT = String.raw`\{(\d+)(,?)(\d*)\}`;
const ATOMS = new RegExp(ATOM, 'gi');
const REPEATED_ATOMS = new RegExp(`(${ATOM})${REPEAT}(\\??)|${ATOM}`, 'gi');
/** One kind of letter from the start to the end. */
const LETTERS_ALONE = new RegExp(`^\\^(${ATOM})${REPEAT}\\$$`, 'i');
const LOOK_AHEAD = /^\(\?([=!])(.*)\)$/s;

/** The engine refuses to count further. */
const MAX_COUNT = 1_000;
const MAX_SPLIT_COUNT = 10_000;

/** Several repeats in a row in place of one that is too large. */
function splitRepeat(whole: string, atom = '', from = '', comma = '', to = '', manner = ''): string {
  const least = Number(from);
  const most = Number(to || from);
  const largest = Math.max(least, most);
  if (largest <= MAX_COUNT || largest > MAX_SPLIT_COUNT || atom === ')') return whole;
  const times = (count: number, start = '') =>
    `${atom}{${start}${MAX_COUNT}}${manner}`.repeat(Math.floor(count / MAX_COUNT)) +
    `${atom}{${start}${count % MAX_COUNT}}${manner}`;
  return times(least) + (comma && !to ? `${atom}*${manner}` : times(most - least, '0,'));
}

/** Letters, sets and whole groups, one by one. */
function itemsOf(source: string): string[] {
  const items: string[] = [];
  let depth = 0;
  for (const [atom] of source.matchAll(ATOMS)) {
    items.push(depth > 0 ? `${items.pop()}${atom}` : atom);
    if (atom === '(') depth += 1;
    if (atom === ')') depth -= 1;
  }
  return items;
}

export interface PatternParts {
  /** What the text must begin with besides, or must not. */
  ahead: Array<{ source: string; isWanted: boolean }>;
  /** How many letters the text must have. */
  least: number;
  most: number;
  /** What is left for the engine. */
  source: string;
}

/**
 * The engine can't look ahead, nor count far. But at the start of a text, what lies ahead can be tested by itself, and how
 * often a kind of letter is there which is all of the text, its length tells.
 */
export function toParts(source: string, { isByLines }: { isByLines: boolean }): PatternParts {
  const [start, ...items] = itemsOf(source);
  const isFromStart = start === '^' && !isByLines && !items.includes('|');
  const end = items.findIndex((item) => !LOOK_AHEAD.test(item));
  const lookAheads = isFromStart ? items.splice(0, end < 0 ? items.length : end) : [];
  const ahead = lookAheads.map((item) => {
    const [, sign, body = ''] = LOOK_AHEAD.exec(item) ?? [];
    return { source: `^(?:${body})`, isWanted: sign === '=' };
  });
  const rest = `${start ?? ''}${items.join('')}`;
  const [, letter, from = '', comma, to] = (isFromStart && LETTERS_ALONE.exec(rest)) || [];
  if (letter) {
    const most = comma ? Number(to || Number.POSITIVE_INFINITY) : Number(from);
    return { ahead, least: Number(from), most, source: `^${letter}*$` };
  }
  const anyLength = { least: 0, most: Number.POSITIVE_INFINITY };
  return { ahead, ...anyLength, source: rest.replaceAll(REPEATED_ATOMS, splitRepeat) };
}
