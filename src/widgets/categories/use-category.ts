import { useDispatch } from '@framework/app-shell';
import type { CommerceCategory } from '@framework/commerce/records';
import { fetchCategory } from '@src/store/catalogue/thunks';
import type { AppStoreState } from '@src/store/reducers';
import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

export interface ShownCategory {
  /** Nothing until it has been loaded. */
  category?: CommerceCategory;
  hasFailed: boolean;
  reload: () => void;
}

/** A category of the store. The shop is asked for it anew each time it is shown. */
export function useCategory(id: string): ShownCategory {
  const dispatch = useDispatch();
  const { value, error } = useSelector(({ category }: AppStoreState) => category.data[id]) ?? {};
  const reload = useCallback(() => void fetchCategory(dispatch, id), [dispatch, id]);
  useEffect(reload, [reload]);

  // The store forgets a category while a request for it runs; the screen doesn't have to.
  const [category, setCategory] = useState(value);
  if (value && value !== category) setCategory(value);
  return { category, hasFailed: error !== undefined && !category, reload };
}
