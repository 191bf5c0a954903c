/*
 * Lists the contact, the store and the person for an order that is picked up, in three rows of one
 * section. The email and the store come from the caller, the person's name from the samples.
 */
import type { CommerceStore } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { addressLines } from '@src/widgets/forms/address-lines';
import { OrderReviewItem } from '@src/widgets/orders/OrderReviewItem';
import { ReviewSection } from './ReviewSection';
import { mockDelivery } from './samples/addresses';

interface PickUpSectionProps {
  /**
   * When empty, the row shows the error text in the error colour in its place.
   */
  email: string;
  store: CommerceStore;
  /**
   * The store row offers an edit only when this is given.
   */
  onChangeStore?: () => void;
}

const texts = keys.orderReviewComponent;

/** The store in which the order waits, and who comes for it. */
export const PickUpSection = ({ email, store, onChangeStore }: PickUpSectionProps) => (
  <ReviewSection title={TLi18n.string(texts.pickUpInStore).toUpperCase()}>
    <OrderReviewItem
      title={TLi18n.string(texts.contactInfo)}
      descriptions={[email || TLi18n.string(texts.textEmailError)]}
      optionTextStylesProps={!email && { color: palette.textError }}
    />
    <OrderReviewItem
      title={TLi18n.string(texts.storeLocation)}
      descriptions={[store.name.toUpperCase(), ...addressLines(store.address, 'pickUp')]}
      isEdit={onChangeStore !== undefined}
      onPress={onChangeStore}
    />
    <OrderReviewItem title={TLi18n.string(texts.pickUpPerson)} descriptions={[mockDelivery.name]} />
  </ReviewSection>
);
