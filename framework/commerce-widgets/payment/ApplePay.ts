/** The wallet of a device. */
export interface Wallet {
  isEnabled: () => boolean;
  canCallSetup: () => boolean;
  hasActiveCard: () => Promise<boolean>;
  /** Whether the wallet can be paid with now. */
  setupApplePay: () => Promise<boolean>;
}

/** No device lets the app into its wallet yet. */
export class ApplePay implements Wallet {
  constructor(readonly merchantIdentifier?: string) {}

  isEnabled = () => false;

  canCallSetup = () => false;

  async hasActiveCard(): Promise<boolean> {
    throw new Error('hasActiveCard Not Implemented');
  }

  async setupApplePay(): Promise<boolean> {
    throw new Error('setupApplePay Not Implemented');
  }
}
