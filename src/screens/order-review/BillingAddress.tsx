/*
 * Lets the shopper pick one of the given addresses in a modal. The pick stays inside the modal
 * until Done resolves with it; closing rejects, and the caller keeps what it had.
 */
import { makeModal } from '@framework/app-shell/modals';
import type { CommerceAddress } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { AddressPicker } from '@src/widgets/addresses/AddressPicker';
import { useState } from 'react';
import { ReviewModal } from './ReviewModal';

interface BillingAddressInput {
  billingAddress?: CommerceAddress;
  /** To choose from. */
  deliveries?: readonly CommerceAddress[];
}

const texts = keys.deliveryAddressComponent;

/** Resolves with the address that the bill is to name. */
export const BillingAddress = makeModal<BillingAddressInput, CommerceAddress | undefined>(
  ({ billingAddress, deliveries = [], resolve, reject }) => {
    // Starts from the address already in use, so Done without a new pick answers with that one, or
    // with undefined if there was none.
    const [chosen, setChosen] = useState(billingAddress);
    return (
      <ReviewModal title={TLi18n.string(texts.title)} onClose={reject} onDone={() => resolve(chosen)}>
        <AddressPicker
          addresses={deliveries}
          selected={chosen}
          addText={TLi18n.string(texts.addNewAddress)}
          onSelect={setChosen}
        />
      </ReviewModal>
    );
  },
);
