import { accountSelectors } from '@src/store/account/selectors';
import { fetchSavedAddresses } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useReading } from '@src/widgets/use-reading';
import { useSelector } from 'react-redux';

/** The customer's addresses, read anew when the screen opens. Until the first time nothing is known of them. */
export function useSavedAddresses() {
  const { dispatch } = useAppStore();
  const addresses = useSelector(accountSelectors.value)?.addresses;
  return { addresses, ...useReading(() => fetchSavedAddresses(dispatch)) };
}
