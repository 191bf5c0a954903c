import { accountSelectors } from '@src/store/account/selectors';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useSelector } from 'react-redux';
import { AddressBookGhost } from './AddressBookGhost';
import { AddressList } from './AddressList';
import { useSavedAddresses } from './use-saved-addresses';

/** The customer's saved addresses, in whatever state they are. */
export function AddressBookComponent() {
  const { addresses, isReading, read } = useSavedAddresses();
  const isLoading = useSelector(accountSelectors.isLoading);
  if (!addresses) return isReading ? <SuspenseView loading /> : <ScreenFailure retry={read} />;
  if (isReading && addresses.length > 0) return <AddressBookGhost />;
  return (
    <SuspenseView loading={isLoading}>
      <AddressList addresses={addresses} />
    </SuspenseView>
  );
}
