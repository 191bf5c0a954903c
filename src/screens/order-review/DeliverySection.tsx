/*
 * Shows the contact, address and method of a delivery as three items, each with its own edit
 * callback. It holds no state: the caller decides what is shown and what an edit does.
 */
import type { CommerceAddress } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { addressLines } from '@src/widgets/forms/address-lines';
import { OrderReviewItem } from '@src/widgets/orders/OrderReviewItem';
import { ReviewSection } from './ReviewSection';

/**
 * An empty address puts the warning on the whole section, whereas an addressError marks only the
 * address item.
 */
interface DeliverySectionProps {
  email: string;
  address?: Partial<CommerceAddress>;
  /** There is an address, but nothing in it. */
  isAddressEmpty: boolean;
  /** Why the shop doesn't deliver there. */
  addressError?: string;
  /**
   * Shown as it is, as the item's only line.
   */
  method: string;
  onEditContact: () => void;
  onEditAddress: () => void;
  onEditMethod: () => void;
}

const texts = keys.orderReviewComponent;

/** Where the order is sent, and how. */
export function DeliverySection({
  email,
  address,
  isAddressEmpty,
  addressError,
  method,
  onEditContact,
  onEditAddress,
  onEditMethod,
}: DeliverySectionProps) {
  // When no lines come out, the item shows a text that asks for an address instead. For an empty
  // address that text takes the error colour, the button says "add", and the item counts as faulty
  // even without an addressError to explain why.
  const lines = addressLines(address, 'choice');
  return (
    <ReviewSection title={TLi18n.string(texts.delivery)} warning={isAddressEmpty}>
      <OrderReviewItem
        title={TLi18n.string(texts.contactInfo)}
        descriptions={[email]}
        isEdit
        onPress={onEditContact}
      />
      <OrderReviewItem
        title={TLi18n.string(texts.deliveryAddress)}
        descriptions={lines.length > 0 ? lines : [TLi18n.string(keys.errors.deliveryAddressError)]}
        optionTextStylesProps={isAddressEmpty && { color: palette.textError }}
        isEdit
        buttonTitle={isAddressEmpty ? TLi18n.string(texts.add) : undefined}
        error={isAddressEmpty || addressError ? { errorMessage: addressError } : undefined}
        onPress={onEditAddress}
      />
      <OrderReviewItem
        title={TLi18n.string(texts.deliveryMethod)}
        descriptions={[method]}
        isEdit
        onPress={onEditMethod}
      />
    </ReviewSection>
  );
}
