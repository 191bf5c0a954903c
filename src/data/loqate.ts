/*
 * Finds postal addresses in two steps: a search by country and typed text gives suggestions with
 * ids, and one such id then gives the address split into the fields of the shop. Both steps share
 * one request helper, which unwraps the payload and makes an empty list of an absent one.
 */
import type { CommerceAddress } from '@framework/commerce/records';
import { TLNetwork } from '@framework/network';
import { env } from '@src/environment';

export interface AddressSuggestion {
  id: string;
  fullAddress: string;
}

/** It has a second line only where the service knows one. */
export type FoundAddress = Pick<
  CommerceAddress,
  'address1' | 'address2' | 'city' | 'stateCode' | 'postalCode'
>;

interface AddressDocument {
  streetNumber?: string;
  street?: string;
  street2?: string;
  locality?: string;
  city?: string;
  province?: string;
  postcode?: string;
}

/**
 * Number and street are joined only where present, so a street alone gets no leading space. An
 * empty locality gives way to the city too.
 */
const toAddress = ({ streetNumber, street, street2, ...place }: AddressDocument): FoundAddress => ({
  address1: [streetNumber, street].filter(Boolean).join(' '),
  ...(street2 && { address2: street2 }),
  city: place.locality || place.city || '',
  stateCode: place.province ?? '',
  postalCode: place.postcode ?? '',
});

const network = new TLNetwork(env.app.loqate.networkClient);

async function request<Entry>(path: string, params: Record<string, string>): Promise<Entry[]> {
  const { data } = await network.get<{ payload?: Entry[] } | undefined>(path, { params });
  return data?.payload ?? [];
}

/** The service that knows which addresses there are. */
export const loqate = {
  /** The addresses of a country that begin like the text. */
  search: (fullAddress: string, country: string) =>
    request<AddressSuggestion>('/find', { country, fullAddress }),

  retrieve: async (id: string): Promise<FoundAddress> => {
    // An empty payload leaves the default, of which toAddress makes blank fields.
    const [address = {}] = await request<AddressDocument>('/retrieve', { id });
    return toAddress(address);
  },
};
