import type { StoryRecord } from '@framework/engagement/records';
import type { RecipeItem } from './RecipeRow';

/** The start of a link, completed by the products of the first list in the story. */
export function shoppingLink(start: string, story?: StoryRecord): string {
  const list = story?.private_blocks?.find((block) => block.private_type === 'RecipeList');
  const items = (list?.items ?? []) as RecipeItem[];
  const ids = items.flatMap(({ productId }) => (productId ? `id=${encodeURIComponent(productId)}` : []));
  return start + ids.join('&');
}
