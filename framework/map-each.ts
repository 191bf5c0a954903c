/**
 * Maps the records of an answer, each by itself: one that is missing or can't be read is left out and noted, and the
 * others stay.
 */
export function mapEach<Document, Value>(
  documents: ReadonlyArray<Document | null | undefined> | null | undefined,
  map: (document: Document) => Value,
): Value[] {
  // What should be a list may be anything.
  if (!Array.isArray(documents)) return [];
  return documents.flatMap((document: Document | null | undefined) => {
    if (document === null || document === undefined) return [];
    try {
      return [map(document)];
    } catch (error) {
      console.warn('A record is left out, for it could not be read', error);
      return [];
    }
  });
}
