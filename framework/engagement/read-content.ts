import type { BlockRecord } from './records';

/** What is told in points. So are a few counts and shares, which are numbers as well. */
const lengths =
  /padding|margin|width|height|radius|(font|dot)size|spac(e|ing)|distance|offset|thickness|gap|percent|columns|fadeposition|^(top|right|bottom|left)$/i;

/** A number would stand for a picture of the app's own, which may not be there. */
const pictures = /(source|image|imagesrc)$/i;

/** An empty one says nothing, while a word is the style of a border or a font. */
const styles = /styles?$/i;

/** None of these is ever anything else. */
const lists = new Set(['private_blocks', 'items', 'tabbedItems', 'localization']);

/** A length may come as a text, but the room of a place only ever is a number. */
function readText(name: string, text: string): string | number | undefined {
  if (name === 'parentWidth') return undefined;
  // Most texts are words, which is told sooner than what they stand for.
  if (Number.isNaN(Number(text)) || !lengths.test(name)) return text;
  return text.trim() === '' ? undefined : Number(text);
}

/** Nothing for a field that counts as absent. */
function readField(name: string, value: unknown): unknown {
  // An action of the type null is another one than an action without a type.
  if (value === null) return name === 'type' ? null : undefined;
  if (lists.has(name) && !Array.isArray(value)) return undefined;
  if (typeof value === 'object') return readValue(value);
  if (value === '' && styles.test(name)) return undefined;
  if (typeof value === 'number' && pictures.test(name)) return undefined;
  return typeof value === 'string' ? readText(name, value) : value;
}

function readValue(value: object): object {
  if (Array.isArray(value)) {
    return value.map((entry: unknown) => readField('', entry)).filter((entry) => entry !== undefined);
  }
  const fields: Record<string, unknown> = {};
  // The size of a film as a text is a share of the window.
  const isFilm = 'source' in value && Object(value.source).src !== undefined;
  for (const [name, field] of Object.entries(value)) {
    const isShare = isFilm && (name === 'width' || name === 'height');
    const read = isShare ? (field ?? undefined) : readField(name, field);
    if (read !== undefined) fields[name] = read;
  }
  return fields;
}

/** Content as its blocks take it, whatever tools have written it: `null` counts as absent, and lengths are numbers. */
export const readContent = <Content extends BlockRecord>(content: Content): Content =>
  readValue(content) as Content;
