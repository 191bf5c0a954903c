import { PayPalCheckoutButton } from '@framework/commerce-widgets/payment/PayPalCheckoutButton';
import { withDigitalWallet } from '@framework/commerce-widgets/payment/with-digital-wallet';
import { LocationItem } from '@framework/commerce-widgets/stores/LocationItem';
import { Button } from '@framework/components/buttons/Button';
import { pictures } from '@framework/components/pictures';
import { RadioButtonLine } from '@framework/components/selector/RadioButtonLine';
import { Selector } from '@framework/components/selector/Selector';
import { StatelessStepper } from '@framework/components/steppers/StatelessStepper';
import { StepIndicator } from '@framework/components/steps/StepIndicator';
import { ZoomCarousel } from '@framework/components/zoom/ZoomCarousel';
import { noop } from '@src/common/views';
import { assetsImages, background } from '@src/theme';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import type { Exhibits } from './samples';

const sizes = ['XS', 'S', 'M', 'L', 'XL', '2XL', '3XL', '4XL'].map((size) => ({
  value: size,
  label: size,
  disabled: size === 'S',
}));

function Size() {
  const [size, setSize] = useState<string>();
  return (
    <Selector
      items={sizes}
      selectedValue={size}
      placeholder="Your size"
      title="Sizes"
      onValueChange={setSize}
    />
  );
}

function Delivery() {
  const [chosen, setChosen] = useState('to your door');
  return ['to your door', 'to a store'].map((place) => (
    <RadioButtonLine key={place} text={place} active={place === chosen} onPress={() => setChosen(place)} />
  ));
}

function Quantity(props: ComponentProps<typeof StatelessStepper>) {
  const [count, setCount] = useState(1);
  return <StatelessStepper {...props} count={count} onChange={setCount} />;
}

const steps = ['Delivery', 'Payment', 'Review'].map((name, index) => ({ id: index + 1, name }));

function Steps({ line = false }) {
  const [step, setStep] = useState(1);
  return (
    <>
      <StepIndicator
        line={line}
        stepTitles={steps}
        currentStep={step}
        completedIcon={pictures.check}
        completedIconStyle={{ width: 16, height: 16 }}
        onStepPressed={setStep}
      />
      <Button link title="Go on" onPress={() => setStep((step + 1) % 4)} />
    </>
  );
}

const photos = [background.account, background.feeds, background.guest].map((src) => ({ src }));

const Checkout = withDigitalWallet<object>(({ showApplePayButton = false, applePaySetupPress }) => (
  <>
    <Text>{showApplePayButton ? 'Pay with the wallet' : 'This device has no wallet to pay with.'}</Text>
    <Button light title="Set the wallet up" onPress={applePaySetupPress} />
  </>
));

const everyDay = [0, 1, 2, 3, 4, 5, 6].map((dayOfWeek) => ({ dayOfWeek, open: '9:00 AM', close: '5:30 PM' }));

const storeFormats = Array.from({ length: 11 }, (_, index) => String(index + 1));

/** What pages of the builder choose, count and lead on with. */
export const kitControls: Exhibits = {
  Selector: { sizes: <Size /> },
  RadioButtonLine: { 'one of two': <Delivery /> },
  StatelessStepper: {
    'up to three': <Quantity countUpperLimit={3} />,
    'can be typed': <Quantity editable prefix="Qty" />,
  },
  StepIndicator: { boxes: <Steps />, 'on a line': <Steps line /> },
  ZoomCarousel: {
    'with all there is': <ZoomCarousel showArrow showThumbnails images={photos} />,
    'with a glimpse of both neighbours': (
      <ZoomCarousel centerMode peekSize={30} gapSize={10} images={photos} />
    ),
  },
  PayPalCheckoutButton: {
    gold: <PayPalCheckoutButton size="large" />,
    'blue, with round ends': <PayPalCheckoutButton size="large" theme="blue" shape="pill" title="Pay now" />,
    silver: <PayPalCheckoutButton size="large" theme="silver" />,
    black: <PayPalCheckoutButton size="large" theme="black" tagLine="In four instalments" />,
  },
  withDigitalWallet: { 'without a wallet': <Checkout /> },
  LocationItem: Object.fromEntries(
    storeFormats.map((format) => [
      `format ${format}`,
      <LocationItem
        key={format}
        format={format}
        hourFormat="3"
        locationName="Harbour Arcade"
        address={{ address1: '12 Pitt Street', city: 'Sydney' }}
        distance={{ value: 2.5, unit: 'km' }}
        hours={everyDay}
        phone="(02) 5550 0100"
        navIcon={assetsImages.navigationBlack}
        onNavButtonPress={noop}
        phoneIcon={assetsImages.phoneOutlineBlack}
        onPhoneButtonPress={noop}
        storeImage={background.guest}
        buttonTitle="Choose this store"
        onButtonPress={noop}
      />,
    ]),
  ),
};
