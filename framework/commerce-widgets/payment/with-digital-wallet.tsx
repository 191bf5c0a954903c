/*
 * Wraps a checkout so that it receives the wallet's offer and a function to set the wallet up. The
 * offer starts empty, is filled once the wallet has answered after mounting, and changes to the
 * pay button after a successful set-up.
 */
import { Alert } from '@framework/components/layers/Alert';
import { TLi18n, translationKeys } from '@framework/i18n';
import { type ComponentType, useEffect, useState } from 'react';
import { ApplePay } from './ApplePay';
import { findWalletOffer, payOffer, type WalletOffer } from './wallet-offer';

interface DigitalWallet extends WalletOffer {
  applePaySetupPress: () => Promise<void>;
}

interface ProviderProps {
  applePayMerchantIdentifier?: string;
}

/** Tells a checkout whether the device's wallet can be paid with or set up, and how to set it up. */
export const withDigitalWallet = <Props extends object>(Checkout: ComponentType<Props & DigitalWallet>) =>
  function DigitalWalletProvider(props: Props & ProviderProps) {
    // Made once per mounted provider, so the effect below doesn't run again on each render.
    const [wallet] = useState(() => new ApplePay(props.applePayMerchantIdentifier));
    const [offer, setOffer] = useState<WalletOffer>({});
    useEffect(() => {
      // If the wallet fails to answer, the error is logged and the offer stays empty.
      findWalletOffer(wallet).then(setOffer, console.error);
    }, [wallet]);

    const setUp = async () => {
      // A rejection is logged and becomes undefined, so it ends in the same alert as an answer of
      // false.
      const isReady = await wallet.setupApplePay().catch(console.error);
      if (isReady) setOffer(payOffer);
      else Alert.alert(TLi18n.string(translationKeys.tessel.cart.digitalWallet.appleError));
    };
    return <Checkout {...props} {...offer} applePaySetupPress={setUp} />;
  };
