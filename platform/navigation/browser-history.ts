import type { Props } from './types';

/**
 * What the screen of the page's address was opened with before the page was loaded again. Phones have no pages, and a
 * back gesture or key, which the navigators serve.
 */
export const reloadedData: Props | undefined = undefined;
