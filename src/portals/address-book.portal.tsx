/*
 * Shows the address book behind ForCustomer, inside the frame that reports the view under the
 * address label.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { AddressBookComponent } from '@src/screens/addresses/AddressBookComponent';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export function AddressBook() {
  return (
    <PortalFrame screenName={screenLabels.account.address.screen}>
      <ForCustomer>
        <AddressBookComponent />
      </ForCustomer>
    </PortalFrame>
  );
}
