import { makeScreen, useRouteData } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { accountPaths } from '@src/common/paths';
import { FormAddressComponent, type FormAddressProps } from '@src/screens/addresses/FormAddressComponent';
import { OpenInstead } from '@src/widgets/frame/OpenInstead';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { PortalFrame } from './PortalFrame';

const labels = screenLabels.account.address;

function AddressFormScreen({ address, togglePresets }: FormAddressProps) {
  const screenName = address ? labels.edit : labels.add;
  return (
    <PortalFrame screenName={screenName}>
      <ScreenWrapper scroll>
        <FormAddressComponent address={address} togglePresets={togglePresets} />
      </ScreenWrapper>
    </PortalFrame>
  );
}

export const AddAddress = makeScreen(
  function AddAddress() {
    const { address, togglePresets } = useRouteData();
    // Only the address book knows them.
    if (!togglePresets) return <OpenInstead path={`/${accountPaths.addressBook}`} />;
    return <AddressFormScreen address={address} togglePresets={togglePresets} />;
  },
  { buttons: { leftButtons: goBackActionButton } },
);
