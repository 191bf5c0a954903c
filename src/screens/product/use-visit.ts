import type { CommerceProduct } from '@framework/commerce/records';
import { addRecentlyViewed } from '@src/store/recently-viewed/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useScreenTitle } from '@src/widgets/frame/use-screen-title';
import { useEffect } from 'react';

/** Remembers what the shopper looks at, and names the page after it. */
export function useVisit(product?: CommerceProduct): void {
  const { dispatch } = useAppStore();
  // Without its other colours: each is a product of its own.
  const viewed = product?.variations?.[0] ?? product;
  useScreenTitle(viewed?.title);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store never changes
  useEffect(() => {
    if (viewed) void addRecentlyViewed(dispatch, viewed);
  }, [viewed]);
}
