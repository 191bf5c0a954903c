import type { CommerceCartItem } from '@framework/commerce/records';
import { useDQLData } from '@framework/data-binding';

/**
 * The line that a document names by its product or by itself. Two sizes of a product are two lines, so where a repeater
 * draws one of them, that one is meant.
 */
export function useLineId(given = ''): string {
  const drawn = useDQLData('{{ $(Container) }}') as Partial<CommerceCartItem> | undefined | null;
  return (drawn?.productId === given && drawn.itemId) || given;
}
