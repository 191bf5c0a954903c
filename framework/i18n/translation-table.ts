/** The forms of a text that speaks of a number. */
export interface PluralText {
  zero: string;
  one: string;
  other: string;
}

/** A text may hold placeholders: "Hello, {{name}}". */
export type Text = string | PluralText;

export type TranslationTable = { [name: string]: Text | TranslationTable };

type NameIn<Table> = Table extends unknown ? keyof Table : never;
type Member<Table, Name> = Table extends unknown ? (Name extends keyof Table ? Table[Name] : never) : never;

/**
 * The keys of a table, walked by name: `keys.cart.title` is "cart.title".
 * The tree of several tables (a union) reaches the keys of each.
 */
export type KeyTree<Table> = {
  readonly [Name in NameIn<Table>]: Member<Table, Name> extends Text ? string : KeyTree<Member<Table, Name>>;
};

const isText = (node: Text | TranslationTable): node is Text =>
  typeof node === 'string' || typeof node.zero === 'string';

/** Both tables in one. Where both have a text, the later one's counts. */
export function mergeTables<Earlier extends TranslationTable, Later extends TranslationTable>(
  earlier: Earlier,
  later: Later,
) {
  const merged: TranslationTable = { ...earlier };
  for (const [name, node] of Object.entries(later)) {
    const known = merged[name];
    merged[name] = known === undefined || isText(known) || isText(node) ? node : mergeTables(known, node);
  }
  return merged as Earlier & Later;
}

export function keysOf<Table extends TranslationTable>(table: Table, path = ''): KeyTree<Table> {
  const keys = Object.entries(table).map(([name, node]) => [
    name,
    isText(node) ? path + name : keysOf(node, `${path}${name}.`),
  ]);
  return Object.fromEntries(keys);
}

export function textAt(table: TranslationTable | undefined, key: string): Text | undefined {
  let node: Text | TranslationTable | undefined = table;
  for (const name of key.split('.')) {
    if (node === undefined || isText(node)) return undefined;
    node = node[name];
  }
  return node !== undefined && isText(node) ? node : undefined;
}
