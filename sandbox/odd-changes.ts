/** What tools write where something else should stand. */
const oddities: readonly unknown[] = [null, '', 'odd', 20, []];

type Path = ReadonlyArray<string | number>;

export interface OddChange<Document> {
  document: Document;
  /** A copy with one odd field. */
  changed: Document;
  /** Where in the document that is. */
  path: Path;
  oddity: unknown;
}

const pathsIn = (value: unknown, path: Path = []): Path[] =>
  Object.entries(Object(value)).flatMap(([name, field]) => {
    const own = [...path, Array.isArray(value) ? Number(name) : name];
    return typeof field === 'object' ? [own, ...pathsIn(field, own)] : [own];
  });

/** Numbers from 0 up to 1 that look like chance, and are the same for the same seed. */
function newChance(seed: number) {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

/** So many changes of one field each, in any of the documents. A seed brings the same ones again. */
export function oddChanges<Document>(
  documents: readonly Document[],
  count: number,
  seed: number,
): Array<OddChange<Document>> {
  const chance = newChance(seed);
  const oneOf = <Value>(values: readonly Value[]) => values[Math.floor(chance() * values.length)] as Value;
  const places = documents.flatMap((document) => pathsIn(document).map((path) => ({ document, path })));
  return Array.from({ length: count }, () => {
    const { document, path } = oneOf(places);
    const oddity = oneOf(oddities);
    const changed = structuredClone(document);
    const holder = path.slice(0, -1).reduce((value, name) => Object(value)[name], changed);
    Object.assign(Object(holder), { [path.at(-1) ?? '']: oddity });
    return { document, changed, path, oddity };
  });
}
