import type { Wallet } from './ApplePay';

/** Which of its buttons a checkout shows. It shows neither as long as nothing is told. */
export interface WalletOffer {
  showApplePayButton?: boolean;
  showApplePaySetupButton?: boolean;
}

export const payOffer: WalletOffer = { showApplePayButton: true, showApplePaySetupButton: false };
const setupOffer: WalletOffer = { showApplePayButton: false, showApplePaySetupButton: true };

/** What can be done with the wallet as it is. */
export async function findWalletOffer(wallet: Wallet): Promise<WalletOffer> {
  if (!wallet.isEnabled()) return {};
  if (await wallet.hasActiveCard()) return payOffer;
  return wallet.canCallSetup() ? setupOffer : {};
}
