import type { CommerceStore } from '@framework/commerce/records';
import { commerceDataSource } from '@src/data/shop/instances';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useReading } from '@src/widgets/use-reading';
import { useState } from 'react';
import { StoreDetails } from './StoreDetails';

/** For those who come by a link, which names the store and brings nothing else along. */
export function StoreOfLink({ storeId }: { storeId: string }) {
  const [store, setStore] = useState<CommerceStore>();
  const { isReading, read } = useReading(async () =>
    setStore(await commerceDataSource.getSelectedStore(storeId)),
  );
  if (store) return <StoreDetails store={store} />;
  return isReading ? <SuspenseView loading /> : <ScreenFailure retry={read} />;
}
