import { useModals } from '@framework/app-shell/modals';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { AddressPicker } from '@src/widgets/addresses/AddressPicker';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { PhoneInput } from '@src/widgets/forms/PhoneInput';
import { CreditCard } from '@src/widgets/payment/CreditCard';
import { ChooseYourStore } from '@src/widgets/stores/ChooseYourStore';
import { useState } from 'react';
import type { Exhibits } from './samples';

const text = TLi18n.string;

const home = {
  id: 'Home',
  firstName: 'Ada',
  lastName: 'Lovelace',
  address1: '14 Jacaranda St',
  city: 'New Farm',
  postalCode: '4005',
  phone: '0400 123 456',
};
const addresses = [home, { ...home, id: 'Work', address1: '2 Ann St', city: 'Brisbane', postalCode: '4000' }];

function Addresses() {
  const [address, setAddress] = useState(home);
  return (
    <AddressPicker
      addresses={addresses}
      selected={address}
      addText={text(keys.deliveryAddressComponent.addNewAddress)}
      renderActions={() => <ButtonSmall text={text(keys.deliveryAddressComponent.editAddress)} />}
      onSelect={setAddress}
    />
  );
}

const card = { holder: 'Ada Lovelace', numberLastDigits: '1111', expirationMonth: 3, expirationYear: 2029 };

function Card() {
  const [isChosen, setChosen] = useState(false);
  return (
    <CreditCard
      title="VISA card"
      card={card}
      expiryFormat="M/YYYY"
      active={isChosen}
      onPress={() => setChosen(!isChosen)}
    />
  );
}

function Phone() {
  const [phone, setPhone] = useState('0400123456');
  return (
    <PhoneInput
      formFieldName="phone"
      title={text(keys.inputTitles.phoneNumber)}
      value={phone}
      overwriteHandleChange
      onChangeText={setPhone}
    />
  );
}

function StoreChooser() {
  const { showModal } = useModals();
  return (
    <CTAButton
      type={CTAButtonTypes.secondary}
      text={text(keys.chooseYourStore.title)}
      handleOnPress={() => showModal(ChooseYourStore).catch(noop)}
    />
  );
}

/** What an order needs to know: where it goes, whom to call and how it is paid. */
export const orderWidgets: Exhibits = {
  AddressPicker: { 'the chosen one can be changed': <Addresses /> },
  CreditCard: {
    'to choose': <Card />,
    'with a button': (
      <CreditCard title="Card" card={card} expiryFormat="M/YY">
        <ButtonSmall text={text(keys.accountPayment.delete)} />
      </CreditCard>
    ),
  },
  PhoneInput: { 'hides its number': <Phone /> },
  ChooseYourStore: { 'over the screen': <StoreChooser /> },
};
