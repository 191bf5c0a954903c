import { sites } from '../../shop/sites.ts';

/** The storefront of this site is on the platform too. */
export const site = 'SVUS';

/** What the documents need to know of the request that they answer. */
export interface Context {
  origin: string;
  /** Writes an id as the version of the API does. */
  writeId: (id: string) => string;
}

/** Reads an id of either version: the older one hides it in Base64. */
export function readId(text: string): { type: string; key: string } {
  const plain = text.startsWith('gid://') ? text : Buffer.from(text, 'base64').toString();
  const [, type = '', key = ''] = /^gid:\/\/shopify\/(\w+)\/(.+)$/.exec(plain) ?? [];
  return { type, key };
}

/** The fields that each document with an id has. */
export const nodeOf = <Type extends string>(type: Type, key: string) => ({
  __typename: type,
  id: (_: unknown, { writeId }: Context) => writeId(`gid://shopify/${type}/${key}`),
});

/** The older fields of an amount have no currency. */
export const amountOf = (cents: number) => (cents / 100).toFixed(2);

export const moneyOf = (cents: number) => ({
  __typename: 'MoneyV2',
  amount: amountOf(cents),
  currencyCode: sites[site].currency,
});

export const imageOf = (path: string, altText: string, [width, height]: [number, number] = [1000, 1250]) => ({
  id: null,
  altText,
  width,
  height,
  originalSrc: (_: unknown, { origin }: Context) => origin + path,
  transformedSrc: ({ maxWidth = width, scale = 1 }, { origin }: Context) =>
    `${origin}${path}?sw=${maxWidth * scale}`,
});

interface Page {
  first?: number;
  last?: number;
  after?: string;
  before?: string;
  reverse?: boolean;
}

const cursorOf = (index: number) => Buffer.from(`place:${index}`).toString('base64');
const placeOf = (cursor: string) => Number(Buffer.from(cursor, 'base64').toString().split(':')[1]);

/** A list that is read in pages, by the place of the last entry that was seen. */
export function pageOf<Node>(nodes: readonly Node[], { first, last, after, before, reverse }: Page) {
  const ordered = reverse ? nodes.toReversed() : nodes;
  const from = after ? placeOf(after) + 1 : 0;
  const to = before ? placeOf(before) : ordered.length;
  const start = last ? Math.max(from, to - last) : from;
  const end = first ? Math.min(to, from + first) : to;
  return {
    edges: ordered.slice(start, end).map((node, index) => ({ cursor: cursorOf(start + index), node })),
    pageInfo: { hasNextPage: end < ordered.length, hasPreviousPage: start > 0 },
  };
}

export const listOf =
  <Node>(nodes: readonly Node[]) =>
  (page: Page) =>
    pageOf(nodes, page);

/** The later version wants to know which ones, and answers with a plain list. */
export const metafields = ({ identifiers }: { identifiers?: unknown[] }) =>
  identifiers ? [] : { edges: [] };
