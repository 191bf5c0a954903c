export interface GridCell<Item> {
  item: Item;
  index: number;
  /** In columns. */
  width: number;
}

interface GridLayout<Item> {
  columns: number;
  /** By the index of an item. */
  widths?: Record<string, number>;
  /** One stands after each row, as wide as the grid. */
  inserted?: readonly Item[];
}

/** Fills row after row; an item that doesn't fit into what is left of one begins the next. */
export function gridRows<Item>(
  items: readonly Item[],
  { columns, widths = {}, inserted = [] }: GridLayout<Item>,
): GridCell<Item>[][] {
  const rows: GridCell<Item>[][] = [];
  let free = 0;
  for (const [index, item] of items.entries()) {
    const width = Math.min(widths[index] ?? 1, columns);
    if (width > free) {
      rows.push([]);
      free = columns;
    }
    rows.at(-1)?.push({ item, index, width });
    free -= width;
  }
  return rows.flatMap((row, index) => {
    const item = inserted[index];
    return item === undefined ? [row] : [row, [{ item, index, width: columns }]];
  });
}
