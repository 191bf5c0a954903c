import { useModals } from '@framework/app-shell/modals';
import { type GiftOffer, PromoItemChooser } from './PromoItemChooser';

/** Lets the shopper choose a gift. Tells whether it is in the bag now. */
export function usePromoItemChooser() {
  const { showModal } = useModals();
  return {
    showModal: (offer: GiftOffer): Promise<boolean> =>
      showModal(PromoItemChooser, offer).then(
        () => true,
        () => false,
      ),
  };
}
