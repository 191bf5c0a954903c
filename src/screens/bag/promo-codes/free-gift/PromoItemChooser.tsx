/*
 * Runs the choice of a free gift as a modal. The gift in state decides what is drawn, the grid
 * while it is undefined and the details once it is set, and a second flag lets the details show
 * the size chart. The details resolve the modal after the gift is added; the close button rejects
 * it.
 */
import { type ModalAnswer, makeModal } from '@framework/app-shell/modals';
import type { CommerceBonusDiscountLineItem } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { GiftStepIndicator } from './GiftStepIndicator';
import { PromoItemDetails } from './PromoItemDetails';
import { PromoItemGrid } from './PromoItemGrid';

export interface GiftOffer {
  giftItems: CommerceBonusDiscountLineItem;
}

const { modalTitle, selectGift, selectOptions } = keys.freeGiftModal;

/** Lets the shopper choose one gift of an offer. Resolves once it is in the bag; closing it rejects. */
export const PromoItemChooser = makeModal(function PromoItemChooser({
  giftItems: { id, bonusProducts },
  resolve,
  reject,
}: GiftOffer & ModalAnswer<void>) {
  // A lone gift skips the grid and the step bar. With two or more this is undefined, so the grid
  // comes first.
  const onlyGift = bonusProducts.length === 1 ? bonusProducts[0] : undefined;
  const [gift, setGift] = useState(onlyGift);
  const [isSizeChartShown, setSizeChartShown] = useState(false);
  const goBack = () => (isSizeChartShown ? setSizeChartShown(false) : setGift(undefined));
  // A gift picked from several differs from the undefined onlyGift and can be given back. A lone
  // gift is that same object, so only the size chart offers a way back.
  const canGoBack = isSizeChartShown || gift !== onlyGift;
  return (
    <SafeAreaView style={styles.page}>
      <ModalHeader
        title={TLi18n.string(modalTitle)}
        onBack={canGoBack ? goBack : undefined}
        onClose={reject}
      />
      {bonusProducts.length > 1 && (
        <GiftStepIndicator
          step={gift ? 2 : 1}
          of={2}
          callout={TLi18n.string(gift ? selectOptions : selectGift)}
        />
      )}
      {gift ? (
        <PromoItemDetails
          giftItem={gift}
          promoId={id}
          onComplete={resolve}
          sizeChartVisible={isSizeChartShown}
          showSizeChart={() => setSizeChartShown(true)}
        />
      ) : (
        <PromoItemGrid giftItems={bonusProducts} onSelectGift={setGift} />
      )}
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.systemBackgroundPrimary } });
