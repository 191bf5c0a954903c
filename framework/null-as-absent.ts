const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** The fields of a record that aren't null, in a new one. What lies within them stays as it is. */
export const withoutNulls = <Entry extends object>(entry: Entry) =>
  Object.fromEntries(Object.entries(entry).filter(([, value]) => value !== null)) as Partial<Entry>;

/**
 * Reads a document of a service that writes `null` for what it doesn't have: a field counts as absent, a list goes
 * without the entry. It changes the document itself, which costs large answers next to nothing.
 */
export function nullAsAbsent<Document>(document: Document): Document {
  if (Array.isArray(document)) {
    let length = 0;
    for (const entry of document) {
      if (entry !== null) document[length++] = nullAsAbsent(entry);
    }
    document.length = length;
  } else if (isObject(document)) {
    // A field that is deleted would make all later readings slower.
    for (const name in document) {
      if (document[name] === null) (document as Record<string, unknown>)[name] = undefined;
      else nullAsAbsent(document[name]);
    }
  }
  return document;
}
