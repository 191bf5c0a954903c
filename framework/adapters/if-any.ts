/** Lets a mapping be called without something to map, such as the document of an empty answer. */
export const ifAny =
  <Source, Rest extends unknown[], Result>(map: (source: Source, ...rest: Rest) => Result) =>
  (source: Source | undefined, ...rest: Rest): Result | undefined =>
    source ? map(source, ...rest) : undefined;
