type ItemKind = 'product' | 'product-group';

interface Mark {
  __type: ItemKind;
  dataSource?: object;
}

/** Tells repeaters that these are more than plain items. */
export const markItems = <Item extends object>(
  __type: ItemKind,
  items: readonly Item[],
  dataSource?: object,
): Array<Item & Mark> => items.map((item) => ({ ...item, __type, dataSource }));

/** What the item is, apart from what it was before it was marked. */
export function readMark(marked: unknown) {
  const { __type, dataSource, ...item }: Partial<Mark> & Record<string, unknown> = Object(marked);
  return { type: __type, dataSource, item };
}
