import { useActivatedRoute } from '@framework/app-shell/router';
import type { CommerceProduct } from '@framework/commerce/records';
import { mergeOptions } from '@platform/navigation';
import { addRecentlyViewed } from '@src/store/recently-viewed/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useEffect } from 'react';

/** Remembers what the shopper looks at, and names the page after it, which browsers show. */
export function useVisit(product?: CommerceProduct): void {
  const { id } = useActivatedRoute();
  const { dispatch } = useAppStore();
  // Without its other colours, it stays the same record from the opener's until all are there.
  const viewed = product?.variations?.[0] ?? product;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store never changes
  useEffect(() => {
    if (!viewed) return;
    void mergeOptions(id, { topBar: { title: { text: viewed.title } } });
    void addRecentlyViewed(dispatch, viewed);
  }, [id, viewed]);
}
