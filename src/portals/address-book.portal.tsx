import { makeScreen } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { AddressBookComponent } from '@src/screens/addresses/AddressBookComponent';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';

const screenName = screenLabels.account.address.screen;

export const AddressBook = makeScreen(
  function AddressBook() {
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        <ForCustomer>
          <AddressBookComponent />
        </ForCustomer>
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
