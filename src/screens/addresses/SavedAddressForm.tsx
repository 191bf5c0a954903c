import { accountPaths } from '@src/common/paths';
import { OpenInstead } from '@src/widgets/frame/OpenInstead';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useState } from 'react';
import { FormAddressComponent, type FormAddressProps } from './FormAddressComponent';
import { useSavedAddresses } from './use-saved-addresses';

interface SavedAddressFormProps extends Pick<FormAddressProps, 'togglePresets'> {
  addressId: string;
}

/** The form for an address that is known by its id alone, as after a reload of the page. */
export function SavedAddressForm(props: SavedAddressFormProps) {
  const { addresses, isReading, read } = useSavedAddresses();
  if (isReading) return <SuspenseView loading />;
  return addresses ? <FoundForm {...props} addresses={addresses} /> : <ScreenFailure retry={read} />;
}

interface FoundFormProps extends SavedAddressFormProps {
  addresses: NonNullable<ReturnType<typeof useSavedAddresses>['addresses']>;
}

function FoundForm({ addressId, togglePresets, addresses }: FoundFormProps) {
  // A change of its name takes the id out of the list before the form has closed.
  const [address] = useState(() => addresses.find(({ id }) => id === addressId));
  if (!address) return <OpenInstead path={accountPaths.addressBook} />;
  return <FormAddressComponent address={address} togglePresets={togglePresets} />;
}
