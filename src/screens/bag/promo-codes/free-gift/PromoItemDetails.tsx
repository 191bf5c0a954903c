/*
 * Shows one gift with its colours, its sizes and the button that puts it into the bag. The choice,
 * the loading and the adding live in useGift; this component turns them into widgets and sends
 * presses back through choose and add. A failed load or an open size chart takes the place of the
 * whole gift, button included.
 */
import { useAppWindow } from '@platform/app-window';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { belowFloatingBar, FloatingBar } from '@src/widgets/frame/FloatingBar';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { ColorOption } from '@src/widgets/products/ColorOption';
import { SizeOption } from '@src/widgets/products/SizeOption';
import { SizeChart } from '@src/widgets/products/size-chart/SizeChart';
import { Image, ScrollView, StyleSheet } from 'react-native';
import type { Gift } from './PromoItemGrid';
import { useGift } from './use-gift';

interface PromoItemDetailsProps {
  giftItem: Gift;
  /** Of the offer. */
  promoId: string;
  /** The gift is in the bag. */
  onComplete: () => void;
  /** Takes the place of the gift. */
  sizeChartVisible: boolean;
  /**
   * Only asks for the chart. The flag belongs to the parent, whose back button closes the chart
   * again.
   */
  showSizeChart: () => void;
}

/** Lets the shopper choose the colour and the size of a gift. */
export function PromoItemDetails({
  giftItem: { id, title },
  promoId,
  onComplete,
  sizeChartVisible,
  showSizeChart,
}: PromoItemDetailsProps) {
  // Side of the square picture, relative to the window: a width of 350 gives 200.
  const side = useAppWindow().width / 1.75;
  // Has to stay above the early returns, because hooks must run on each render. It also keeps the
  // chosen colour while the size chart is shown, since this component stays mounted.
  const gift = useGift({ id, promoId, onComplete });
  // A colour row appears from one value on, a size row only from two, as useGiftChoice picks a
  // lone value by itself.
  const { colors, sizes } = gift;
  // Checked before the chart, which needs the product that failed to load.
  if (gift.hasFailed) return <ScreenFailure retry={gift.retry} />;
  if (sizeChartVisible) return <SizeChart product={gift.product} />;
  return (
    <>
      <ScrollView style={belowFloatingBar} contentContainerStyle={styles.content}>
        <BrandText style={styles.title}>{title}</BrandText>
        <Image
          source={gift.image ?? assetsImages.imagePlaceholder}
          resizeMode="contain"
          style={{ width: side, height: side }}
        />
        {colors && colors.values.length > 0 && (
          <ColorOption
            option={colors}
            chosen={gift.color}
            onChoose={gift.choose(colors)}
            style={styles.option}
          />
        )}
        {sizes && sizes.values.length > 1 && (
          <SizeOption
            option={sizes}
            chosen={gift.size}
            isMissing={gift.isSizeMissing}
            onChoose={gift.choose(sizes)}
            onSizeChartPress={showSizeChart}
            style={styles.option}
          />
        )}
      </ScrollView>
      <FloatingBar bottom={15}>
        <CTAButton
          text={TLi18n.string(keys.freeGiftModal.addToCart)}
          forceLoading={gift.isBusy}
          handleOnPress={gift.add}
        />
      </FloatingBar>
    </>
  );
}

const styles = StyleSheet.create({
  // The last row ends above the button.
  content: { alignItems: 'center', gap: 20, padding: 20, paddingBottom: 90 },
  title: { fontFamily: fonts.ghotamMedium, fontSize: 18, textAlign: 'center' },
  option: {
    alignSelf: 'stretch',
    paddingTop: 20,
    borderTopWidth: 1,
    borderTopColor: palette.separatorSecondary,
  },
});
