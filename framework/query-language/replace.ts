import { LimitedText } from './limits';
import type { Pattern } from './pattern';

interface Match extends ArrayLike<string | null | undefined> {
  index?: number;
  groups?: Record<string, string | null | undefined>;
}

function* occurrencesOf(searched: string, text: string): Iterable<Match> {
  const step = Math.max(searched.length, 1);
  for (let index = text.indexOf(searched); index >= 0; index = text.indexOf(searched, index + step)) {
    yield { 0: searched, length: 1, index };
    // Nothing is found at the end again and again.
    if (index + step > text.length) return;
  }
}

/** Splits a replacement into plain text and what stands for something: "$$", "$&", "$1", "$<name>" … */
const REFERENCES = /(\$(?:[$&`']|\d\d?|<[^>]*>))/;

function numbered(digits: string, match: Match): string | undefined {
  const number = Number(digits);
  if (number > 0 && number < match.length) return match[number] ?? '';
  // "$12" with fewer groups than that is the first one and a 2.
  const first = digits.length > 1 ? numbered(digits.slice(0, 1), match) : undefined;
  return first === undefined ? undefined : first + digits.slice(1);
}

function resolve(reference: string, match: Match, text: string): string | undefined {
  const { index = 0, groups } = match;
  const kind = reference[1];
  if (kind === '$') return '$';
  if (kind === '&') return match[0] ?? '';
  if (kind === '`') return text.slice(0, index);
  if (kind === "'") return text.slice(index + (match[0]?.length ?? 0));
  if (kind === '<') {
    const name = reference.slice(2, -1);
    return groups && Object.hasOwn(groups, name) ? (groups[name] ?? '') : undefined;
  }
  return numbered(reference.slice(1), match);
}

export interface Replacement {
  searched: string | Pattern;
  replacement: string;
  isForAll: boolean;
}

/** Does what JavaScript's own replacement does, but leaves the names of no group, and can't fill the memory. */
export function replaceIn(text: string, { searched, replacement, isForAll }: Replacement): string {
  const pieces = replacement.split(REFERENCES);
  const result = new LimitedText();
  let end = 0;
  const matches = typeof searched === 'string' ? occurrencesOf(searched, text) : searched.matchesIn(text);
  for (const match of matches) {
    const { index = 0 } = match;
    result.add(text.slice(end, index));
    // Every second piece is a reference.
    pieces.forEach((piece, at) => {
      result.add((at % 2 ? resolve(piece, match, text) : undefined) ?? piece);
    });
    end = index + (match[0]?.length ?? 0);
    if (!isForAll) break;
  }
  result.add(text.slice(end));
  return result.toString();
}
