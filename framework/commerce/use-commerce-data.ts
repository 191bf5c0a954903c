import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HeldPages, joinPages } from './join-pages';
import type { CommerceProductQuery } from './records';

/** Data of the shop, how their loading goes, and what can be asked for next. */
export interface CommerceDataProps<Data> {
  /** Absent until something was loaded; a load that fails leaves it as it is. */
  commerceData?: Data;
  /** Counts what has come: other data may read the same. */
  commerceLoads: number;
  /** Other data are on their way. */
  commerceLoading: boolean;
  /** A further page is on its way. */
  commerceMoreLoading: boolean;
  /** What was last asked for didn't come. */
  commerceLoadFailed: boolean;
  /** Asks for it once more. */
  commerceRetry: () => void;
  /** Holds the given data; without any, loads again with the props as they are now. */
  commerceLoadData: (data?: Data) => void;
  /** Loads with this query in place of the props' own, and gives what has come: nothing if that failed. */
  commerceLoadQuery: (query: CommerceProductQuery) => Promise<Data | undefined>;
  /** Adds a further page to the listing and gives the whole. */
  commerceProviderLoadMore: (query: CommerceProductQuery) => Promise<Data>;
}

/** What an owner that holds the data itself gives in place of a first load. */
interface GivenData<Data> {
  data?: Data;
  /** Gives the whole with a further page. */
  loadMore?: (query: CommerceProductQuery) => Promise<Data>;
}

type Progress = 'loading' | 'adding' | 'failed' | 'done';

/** Loads data once the component is shown, and whenever it asks for others. Of several requests the last counts. */
export function useCommerceData<Data extends HeldPages>(
  fetchData: (query?: CommerceProductQuery) => Promise<Data>,
  onDataLoaded?: (data: Data) => void,
  given?: GivenData<Data>,
): CommerceDataProps<Data> {
  const [commerceData, setCommerceData] = useState(given?.data);
  const [commerceLoads, setLoads] = useState(0);
  const [progress, setProgress] = useState<Progress>(given ? 'done' : 'loading');
  const held = useRef(given?.data);
  const lastQuery = useRef<CommerceProductQuery>(undefined);

  /** Counts the requests for other data: what belongs to an earlier one comes too late. */
  const requests = useRef(0);
  const follow = () => {
    const own = requests.current;
    return () => own === requests.current;
  };

  const hold = (data: Data) => {
    setProgress('done');
    if (data === held.current) return;
    held.current = data;
    setCommerceData(data);
    setLoads((loads) => loads + 1);
    onDataLoaded?.(data);
  };

  const load = async (query?: CommerceProductQuery) => {
    lastQuery.current = query;
    requests.current += 1;
    const isCurrent = follow();
    setProgress('loading');
    try {
      const data = await fetchData(query);
      if (isCurrent()) hold(data);
      return data;
    } catch (error) {
      console.error('Commerce data could not be loaded', error);
      if (isCurrent()) setProgress('failed');
      return undefined;
    }
  };

  const commerceLoadData = (data?: Data) => {
    if (!data) void load();
    else if (data !== held.current) {
      requests.current += 1;
      hold(data);
    }
  };

  const loadMore = async (query: CommerceProductQuery) => {
    const page = await fetchData(query);
    return held.current ? joinPages(held.current, page, query) : page;
  };

  const commerceProviderLoadMore = async (query: CommerceProductQuery) => {
    const isCurrent = follow();
    setProgress('adding');
    try {
      const data = await (given?.loadMore ?? loadMore)(query);
      if (isCurrent()) hold(data);
      return held.current ?? data;
    } finally {
      if (isCurrent()) setProgress('done');
    }
  };

  const loadFirst = useEffectEvent(() => {
    if (!given) void load();
  });
  useEffect(() => {
    loadFirst();
    return () => {
      requests.current += 1;
    };
  }, []);

  return {
    commerceData,
    commerceLoads,
    commerceLoading: progress === 'loading',
    commerceMoreLoading: progress === 'adding',
    commerceLoadFailed: progress === 'failed',
    commerceRetry: () => void load(lastQuery.current),
    commerceLoadData,
    commerceLoadQuery: load,
    commerceProviderLoadMore,
  };
}
