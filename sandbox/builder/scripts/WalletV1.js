const { React, ReactNative, TLComponents } = globalThis.tessel;

/** Tells whether the device has a wallet to pay with, and offers to set one up. */
globalThis.import = TLComponents.withDigitalWallet(
  ({ readyText, textStyle, button, showApplePayButton, applePaySetupPress }) =>
    showApplePayButton
      ? React.createElement(ReactNative.Text, { style: textStyle }, readyText)
      : React.createElement(TLComponents.Button, { ...button, onPress: applePaySetupPress }),
);
