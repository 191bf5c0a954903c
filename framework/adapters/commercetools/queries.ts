// The shop's own language for filters. A text in it is written as in JSON, so that no id can say more than itself.

const literal = (text: string) => JSON.stringify(text);

/** Products of a category or of one below it. */
export const categoryFilter = (id: string) => `categories.id: subtree(${literal(id)})`;

export const idFilter = (ids: readonly string[]) => `id:${ids.map(literal).join(',')}`;

export const topLevel = 'parent is not defined';

export const childrenOf = (categoryId: string) => `parent(id=${literal(categoryId)})`;

/** Pages count from 0. */
export const offsetOf = ({ page, limit }: { page?: string | number; limit?: string | number }) =>
  page == null || limit == null ? undefined : Number(page) * Number(limit);
