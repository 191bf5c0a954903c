interface HighlightedPart {
  str: string;
  isHighlight: boolean;
}

/**
 * A pattern with groups or with several repeats can keep the app busy for minutes, and nobody who searches for
 * a dress means one.
 */
const isHarmless = (query: string) => !query.includes('(') && (query.match(/[*+?{]/g) ?? []).length < 2;

function patternOf(query: string): RegExp | undefined {
  if (!query || !isHarmless(query)) return undefined;
  try {
    return new RegExp(query, 'gi');
  } catch {
    return undefined;
  }
}

/** Cuts a text where the query, a regular expression, matches it. The parts together are the text. */
export function highlightStr(text: string, query: string): HighlightedPart[] {
  const pattern = patternOf(query);
  const matches = pattern ? [...text.matchAll(pattern)].filter(([match]) => match) : [];
  if (matches.length === 0) return [{ str: text, isHighlight: false }];
  const parts: HighlightedPart[] = [];
  let end = 0;
  for (const { 0: match, index } of matches) {
    parts.push({ str: text.slice(end, index), isHighlight: false }, { str: match, isHighlight: true });
    end = index + match.length;
  }
  parts.push({ str: text.slice(end), isHighlight: false });
  return parts.filter(({ str }) => str);
}
