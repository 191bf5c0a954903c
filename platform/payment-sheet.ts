/** An address as the payment sheet hands it over. */
export interface SheetAddress {
  recipient?: string;
  /** Street and number, and what else belongs to it. */
  addressLine?: string | string[];
  city?: string;
  region?: string;
  country?: string;
  postalCode?: string;
  organization?: string;
  phone?: string;
}

interface SheetAmount {
  currency: string;
  value: string;
}

export interface SheetShippingOption {
  id: string;
  label: string;
  amount: SheetAmount;
  selected: boolean;
  detail: string;
}

/** What the sheet shows of an order. */
export interface SheetDetails {
  id: string;
  displayItems: Array<{ label: string; amount: SheetAmount }>;
  total: { label: string; amount: SheetAmount };
  shippingOptions?: SheetShippingOption[];
}

/** A wallet, and what it needs to know. */
export interface SheetMethod {
  supportedMethods: string[];
  data: object;
}

/** Comes when the shopper chooses something on the sheet, which waits for the new details. */
export interface SheetEvent {
  updateWith?: (details: SheetDetails) => void;
}

/** The shopper has agreed. The sheet stays until it is told how it ended. */
export interface SheetResponse {
  payerEmail?: string | null;
  /** What the wallet gives to pay with. */
  details: object;
  complete: (result: 'success' | 'fail') => Promise<void>;
}

interface SheetOptions {
  requestPayerName: boolean;
  requestPayerPhone: boolean;
  requestPayerEmail: boolean;
  requestShipping: boolean;
}

/** The payment sheet of a phone, in the form of the browsers' Payment Request API. */
export interface PaymentSheet {
  readonly shippingAddress?: SheetAddress | null;
  /** The id of the chosen one. */
  readonly shippingOption?: string | null;
  addEventListener(
    name: 'shippingaddresschange' | 'shippingoptionchange',
    listener: (event: SheetEvent) => void,
  ): void;
  show(): Promise<SheetResponse | undefined>;
}

type PaymentSheetClass = new (
  methods: SheetMethod[],
  details: SheetDetails,
  options: SheetOptions,
) => PaymentSheet;

let registered: PaymentSheetClass | undefined;

/** An app that takes wallets brings the SDK along. Others would carry it for nothing. */
export const registerPaymentSheet = (sdk: PaymentSheetClass): void => {
  registered = sdk;
};

export function createPaymentSheet(...order: ConstructorParameters<PaymentSheetClass>): PaymentSheet {
  if (!registered) throw new Error('The app has registered no payment sheet');
  return new registered(...order);
}
