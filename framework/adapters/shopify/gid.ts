/**
 * Reads an id of the shop, such as "gid://shopify/Product/1". The older version of its API hides ids in Base64, the later
 * one doesn't. Anything else is a name in an address.
 */
export function readGid(id: string): string | undefined {
  if (id.startsWith('gid://')) return id;
  try {
    const text = atob(id);
    return text.startsWith('gid://') ? text : undefined;
  } catch {
    return undefined;
  }
}

export const isGid = (id = ''): boolean => readGid(id) !== undefined;
