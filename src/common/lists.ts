export const map = <Item, Result>(transform: (item: Item) => Result, list: readonly Item[] = []) =>
  list.map((item) => transform(item));

export const head = <Item>(list?: readonly Item[]) => list?.[0];

/** For `reduce` from an empty list: lays the items out in rows. */
export const getChunksReducer =
  (rowSize = 2) =>
  <Item>(rows: Item[][], item: Item, index: number) => {
    if (index % rowSize === 0) rows.push([]);
    rows.at(-1)?.push(item);
    return rows;
  };

/** A `keyExtractor` that reads one field of the items, or takes the position of those without it. */
export const setKeyExtractor =
  <Field extends string>(field?: Field) =>
  (item: { [Key in Field]?: unknown } | null, index: number) =>
    String((field && item?.[field]) || index);
