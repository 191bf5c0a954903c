import type { CommerceAddress } from '@framework/commerce/records';

type WriteLine = (address: Partial<CommerceAddress>) => string | undefined;

const join = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

const name: WriteLine = ({ firstName, lastName }) => join(' ', firstName, lastName);
const street: WriteLine = ({ address1 }) => address1;
const apartment: WriteLine = ({ address2 }) => address2;
/** Also holds the place of a second line that isn't there. */
const apartmentOrBlank: WriteLine = ({ address2 }) => address2 || '\u00a0';
const country: WriteLine = ({ countryCode }) => countryCode;
const phone: WriteLine = (address) => address.phone;

const city: WriteLine = (address) => join(' ', address.city, address.postalCode);
const cityInState: WriteLine = (address) =>
  join(', ', address.city, join(' ', address.stateCode?.toUpperCase(), address.postalCode));
/** Without a city, the rest of the line would stand for nothing. */
const cityOfOrder: WriteLine = (address) => (address.city ? cityInState(address) : undefined);
const cityOfStore: WriteLine = (address) =>
  join(', ', address.city, address.stateCode?.toUpperCase(), address.postalCode);

const formats = {
  /** Where the shopper chooses one of their addresses, or has chosen it for an order. */
  choice: [name, street, city, phone],
  /** Of an order that was placed. */
  order: [name, street, cityOfOrder, phone],
  /** Below the name that the customer gave it, or below that of a store to choose. */
  place: [street, cityInState],
  /** As entered, beside the one that was found for it. */
  comparison: [street, cityInState, phone],
  /** Below the name of the store that an order waits in. */
  pickUp: [cityInState, country, phone],
  /** Of a store in a list and on its own page. */
  store: [street, apartment, cityOfStore],
  /** Of a store on the map. */
  callout: [street, apartmentOrBlank, cityOfStore],
} satisfies Record<string, WriteLine[]>;

/** What stands of an address on a screen, line by line. Nothing is left empty. */
export const addressLines = (
  address: Partial<CommerceAddress> | undefined,
  format: keyof typeof formats,
): string[] => (address ? formats[format].flatMap((write) => write(address) || []) : []);
