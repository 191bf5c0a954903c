/*
 * Lays out the gifts two to a row and lets the shopper highlight one before going on. The
 * highlight is local state handed down to the tiles, and the parent hears of a gift only when the
 * button is pressed.
 */
import type { CommerceBonusDiscountLineItem } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { belowFloatingBar, FloatingBar } from '@src/widgets/frame/FloatingBar';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PromoItem } from './PromoItem';

/**
 * Derived from the record, so it follows any change to the bonus products there.
 */
export type Gift = CommerceBonusDiscountLineItem['bonusProducts'][number];

interface PromoItemGridProps {
  giftItems: readonly Gift[];
  onSelectGift: (gift: Gift) => void;
}

/** The gifts of an offer, one of which the shopper goes on with. */
export function PromoItemGrid({ giftItems, onSelectGift }: PromoItemGridProps) {
  // Holds the gift object itself and is compared by identity. A second press on the same tile
  // clears it and disables the button. It is lost when the details replace the grid, so going back
  // starts without a highlight.
  const [highlighted, setHighlighted] = useState<Gift>();
  return (
    <>
      <ScrollView style={belowFloatingBar} contentContainerStyle={styles.grid}>
        {giftItems.map((gift) => (
          <PromoItem
            key={gift.id}
            giftItem={gift}
            isHighlighted={gift === highlighted}
            onPress={() => setHighlighted(gift === highlighted ? undefined : gift)}
          />
        ))}
      </ScrollView>
      <FloatingBar bottom={20}>
        <CTAButton
          text={TLi18n.string(keys.freeGiftModal.nextStep)}
          disabled={!highlighted}
          style={!highlighted && styles.inactive}
          styleText={!highlighted && styles.inactiveText}
          handleOnPress={() => highlighted && onSelectGift(highlighted)}
        />
      </FloatingBar>
    </>
  );
}

/**
 * Two tiles of 48% leave 4% of the row, which space-between turns into the gap between them.
 */
const styles = StyleSheet.create({
  // The last row ends above the button.
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 20,
    padding: 20,
    paddingBottom: 95,
  },
  inactive: { borderWidth: 0, backgroundColor: palette.buttonInactive },
  inactiveText: { color: palette.textInactive },
});
