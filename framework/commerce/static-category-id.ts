/** Categories that every shop has, under the same ids. */
export const STATIC_CATEGORY_ID = { root: 'root' };
