import { makeScreen } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { AddressBookComponent } from '@src/screens/addresses/AddressBookComponent';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export const AddressBook = makeScreen(
  function AddressBook() {
    return (
      <PortalFrame screenName={screenLabels.account.address.screen}>
        <ForCustomer>
          <AddressBookComponent />
        </ForCustomer>
      </PortalFrame>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
