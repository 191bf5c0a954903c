import type { ComponentType } from 'react';
import type { HeldPages } from './join-pages';
import type { CommerceProductQuery } from './records';
import { type CommerceDataProps, useCommerceData } from './use-commerce-data';

/** What the loader itself reads of its props. */
interface LoaderProps<Source, Data> {
  commerceDataSource: Source;
  /** Told each time that new data are held. */
  onDataLoaded?: (data: Data) => void;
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
      const loaded = useCommerceData(
        (productQuery?: CommerceProductQuery) =>
          fetchData(commerceDataSource, productQuery ? { ...props, productQuery } : props),
        onDataLoaded,
      );
      return <Content {...(props as unknown as Props)} {...loaded} />;
    };
}
