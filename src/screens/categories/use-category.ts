import { useDispatch } from '@framework/app-shell';
import { fetchCategory } from '@src/store/catalogue/thunks';
import type { AppStoreState } from '@src/store/reducers';
import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

/** A category of the store. The shop is asked for it anew each time one is shown. */
export function useCategory(id: string) {
  const dispatch = useDispatch();
  const { value, error } = useSelector(({ category }: AppStoreState) => category.data[id]) ?? {};
  const reload = useCallback(() => fetchCategory(dispatch, id), [dispatch, id]);
  useEffect(() => void reload(), [reload]);

  // The store forgets a category while a request for it runs; the screen doesn't have to.
  const [known, setKnown] = useState(value);
  if (value && value !== known) setKnown(value);
  return { categories: value?.categories ?? known?.categories, hasFailed: error !== undefined, reload };
}
