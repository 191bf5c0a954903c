/*
 * Opens the form that adds or edits an address, and falls back to the address book when it cannot.
 * AddAddress first checks that the route data is there, and AddressFormScreen then checks that the
 * data belongs to the customer now signed in.
 */
import { useRouteData } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { accountPaths } from '@src/common/paths';
import { type AddressFormRouteData, FormAddressComponent } from '@src/screens/addresses/FormAddressComponent';
import { SavedAddressForm } from '@src/screens/addresses/SavedAddressForm';
import { getCustomerId } from '@src/store/account/selectors';
import { OpenInstead } from '@src/widgets/frame/OpenInstead';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { useSelector } from 'react-redux';
import { PortalFrame } from './PortalFrame';

const labels = screenLabels.account.address;
const toAddressBook = <OpenInstead path={accountPaths.addressBook} />;

function AddressFormScreen({ customerId, addressId, ...form }: Omit<AddressFormRouteData, 'title'>) {
  // The browser's history still leads here when another customer has signed in.
  const isOwn = useSelector(getCustomerId) === customerId;
  // An address id means editing, and no id means adding. With an id but no address at hand,
  // SavedAddressForm gets the id to work from; otherwise the route data goes straight to the form.
  return (
    <PortalFrame screenName={addressId ? labels.edit : labels.add}>
      <ForCustomer>
        {isOwn ? (
          <ScreenWrapper scroll>
            {addressId && !form.address ? (
              <SavedAddressForm addressId={addressId} togglePresets={form.togglePresets} />
            ) : (
              <FormAddressComponent {...form} />
            )}
          </ScreenWrapper>
        ) : (
          toAddressBook
        )}
      </ForCustomer>
    </PortalFrame>
  );
}

export function AddAddress() {
  // This data comes from the opener, not from the path, so it can be absent.
  const { address, addressId, togglePresets, customerId } = useRouteData();
  // Only the address book knows them.
  if (!togglePresets) return toAddressBook;
  return <AddressFormScreen {...{ address, addressId, togglePresets, customerId }} />;
}
