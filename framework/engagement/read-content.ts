import type { BlockRecord } from './records';

/** What is told in points. So are a few counts and shares, which are numbers as well. */
const lengths =
  /padding|margin|width|height|radius|(font|dot)size|spac(e|ing)|distance|offset|thickness|gap|percent|columns|fadeposition|^(top|right|bottom|left)$/i;

/** Neither of these is ever anything else. */
const styles = /styles?$/i;
const lists: readonly string[] = ['private_blocks', 'items', 'tabbedItems', 'localization'];

/** A length may come as a text, but the room of a place only ever is a number. */
function readLength(name: string, text: string): string | number | undefined {
  if (text.trim() === '' || name === 'parentWidth') return undefined;
  return Number.isNaN(Number(text)) ? text : Number(text);
}

/** Nothing for a field that counts as absent. */
function readField(name: string, value: unknown, isFilm: boolean): unknown {
  // An action of the type null is another one than an action without a type.
  if (value === null) return name === 'type' ? null : undefined;
  if (lists.includes(name) && !Array.isArray(value)) return undefined;
  if (styles.test(name) && typeof value !== 'object') return undefined;
  if (typeof value === 'object') return readValue(value);
  // The size of a film as a text is a share of the window.
  const isShare = isFilm && (name === 'width' || name === 'height');
  return typeof value === 'string' && !isShare && lengths.test(name) ? readLength(name, value) : value;
}

function readValue(value: object): object {
  if (Array.isArray(value)) {
    return value.flatMap((entry: unknown) => {
      if (entry === null || entry === undefined) return [];
      return [typeof entry === 'object' ? readValue(entry) : entry];
    });
  }
  const isFilm = 'source' in value && Object(value.source).src !== undefined;
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, field]) => {
      const read = readField(name, field, isFilm);
      return read === undefined ? [] : [[name, read]];
    }),
  );
}

/** Content as its blocks take it, whatever tools have written it: `null` counts as absent, and lengths are numbers. */
export const readContent = <Content extends BlockRecord>(content: Content): Content =>
  readValue(content) as Content;
