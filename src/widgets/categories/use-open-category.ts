import type { CommerceCategory } from '@framework/commerce/records';
import { shopPaths } from '@src/common/paths';
import { useOpen } from '@src/widgets/frame/use-open';

export type PressedCategory = Partial<Pick<CommerceCategory, 'id' | 'title' | 'categories'>>;

/** Leads to what is in a category: further categories, or else its products. */
export function categoryPath({ id = '', categories = [] }: PressedCategory, fromCarousel = false): string {
  const screen = categories.length > 0 && !fromCarousel ? shopPaths.category : shopPaths.pindex;
  return `${screen}/${encodeURIComponent(id)}`;
}

interface OpenCategoryOptions {
  /** The shopper comes from a carousel, for products, whatever else there is. */
  fromCarousel?: boolean;
}

/** Gives the function that opens what is in a category. */
export function useOpenCategory({ fromCarousel }: OpenCategoryOptions = {}) {
  const open = useOpen();
  return (category: PressedCategory) => open(categoryPath(category, fromCarousel), { title: category.title });
}
