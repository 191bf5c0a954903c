import { SwipeTabs } from '@src/widgets/SwipeTabs';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { NoStoresMessage } from './NoStoresMessage';
import { StoreList } from './StoreList';
import { StoresMap } from './StoresMap';
import { shownStores } from './shown-stores';

const tabs = [
  { title: 'List view', content: <StoreList /> },
  { title: 'Map View', content: <StoresMap /> },
];

/** What was found as a list and as a map, and a message when that is nothing. */
export function StoreLocatorTabs() {
  const result = useSelector(shownStores);
  // What an earlier visit has left there is no news.
  const [dismissed, dismiss] = useState(result);
  const isEmpty = !result.loading && (result.error !== undefined || result.value?.length === 0);
  return (
    <>
      <SwipeTabs tabs={tabs} />
      {isEmpty && result !== dismissed && <NoStoresMessage onClose={() => dismiss(result)} />}
    </>
  );
}
