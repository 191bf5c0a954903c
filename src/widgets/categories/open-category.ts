import type { History } from '@framework/app-shell/router';
import type { CommerceCategory } from '@framework/commerce/records';
import { shopPaths } from '@src/common/paths';

export type PressedCategory = Partial<Pick<CommerceCategory, 'id' | 'title' | 'categories'>>;

/** Opens what is in a category: further categories, or else its products. */
export function openCategory(
  navigator: Pick<History, 'open'>,
  { id = '', title, categories = [] }: PressedCategory,
  /** From a carousel the shopper comes for products, whatever else there is. */
  fromCarousel = false,
): Promise<void> {
  const screen = categories.length > 0 && !fromCarousel ? shopPaths.category : shopPaths.pindex;
  return navigator.open(`/${screen}/${encodeURIComponent(id)}`, { title });
}
