import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HeldPages, joinPages } from './join-pages';
import type { CommerceProductQuery } from './records';

/** What the loader itself reads of its props. */
interface LoaderProps<Source, Data> {
  commerceDataSource: Source;
  /** Told each time that new data are held. */
  onDataLoaded?: (data: Data) => void;
}

/** What the loader adds for the component inside it. */
export interface CommerceDataProps<Data> {
  /** Absent until something was loaded; a load that fails leaves it as it is. */
  commerceData?: Data;
  commerceLoadFailed: boolean;
  /** Holds the given data; without any, loads again with the props as they are now. */
  commerceLoadData: (data?: Data) => void;
  /** Adds a further page to the listing and gives the whole. */
  commerceProviderLoadMore: (query: CommerceProductQuery) => Promise<Data>;
}

/** Gives components a loader around them, which fetches their data once it is shown. */
export function withCommerceData<Source, FetchProps extends object, Data extends HeldPages>(
  fetchData: (source: Source, props: FetchProps) => Promise<Data>,
) {
  return <Props extends Partial<CommerceDataProps<Data>>>(Content: ComponentType<Props>) =>
    function CommerceDataLoader(
      props: Omit<Props, keyof CommerceDataProps<Data>> & FetchProps & LoaderProps<Source, Data>,
    ) {
      const { commerceDataSource, onDataLoaded } = props;
      const [commerceData, setCommerceData] = useState<Data>();
      const [commerceLoadFailed, setLoadFailed] = useState(false);
      const held = useRef<Data>(undefined);
      /** Counts the listings that were asked for: an answer that belongs to an earlier one comes too late. */
      const listing = useRef(0);

      const hold = (data: Data) => {
        setLoadFailed(false);
        if (data === held.current) return;
        held.current = data;
        setCommerceData(data);
        onDataLoaded?.(data);
      };

      const load = async () => {
        listing.current += 1;
        const asked = listing.current;
        setLoadFailed(false);
        try {
          const data = await fetchData(commerceDataSource, props);
          if (asked === listing.current) hold(data);
        } catch (error) {
          console.error('Commerce data could not be loaded', error);
          if (asked === listing.current) setLoadFailed(true);
        }
      };

      const commerceLoadData = (data?: Data) => {
        if (!data) void load();
        else if (data !== held.current) {
          listing.current += 1;
          hold(data);
        }
      };

      const commerceProviderLoadMore = async (productQuery: CommerceProductQuery) => {
        const asked = listing.current;
        const page = await fetchData(commerceDataSource, { ...props, productQuery });
        if (asked === listing.current)
          hold(held.current ? joinPages(held.current, page, productQuery) : page);
        return held.current ?? page;
      };

      // Later loads are for the component inside to ask for.
      const loadFirst = useEffectEvent(load);
      useEffect(() => {
        void loadFirst();
        return () => {
          listing.current += 1;
        };
      }, []);

      const added = { commerceData, commerceLoadFailed, commerceLoadData, commerceProviderLoadMore };
      return <Content {...(props as unknown as Props)} {...added} />;
    };
}
