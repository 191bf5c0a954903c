/*
 * Shows pictures one per page, with dots or a page count, and opens the tapped one in a zoom modal
 * that is loaded on demand. The items go to the carousel as they are, and the same list goes to
 * the modal together with the tapped picture. What is exported is the component wrapped in
 * `withMediaQuery`.
 */
import { useModals } from '@framework/app-shell/modals';
import type { CommerceImage } from '@framework/commerce/records';
import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { withMediaQuery } from '@framework/responsive';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, textStyles } from '@src/theme';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { dotStyles } from './dot-styles';

/**
 * `Dots` is 0 and therefore falsy, so compare with `===` rather than testing for truth.
 */
export enum PaginationType {
  Dots,
  Numbers,
}

interface CustomCarouselProps {
  /** One without an address is an empty page. */
  items: readonly CommerceImage[];
  paginationType?: PaginationType;
  /**
   * Comes after the container's own style, so a height given here replaces the 444.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Laid over the basic dot, whose other properties stay.
   */
  styleDots?: StyleProp<ViewStyle>;
  /** Replaces the look of the current page's dot. */
  styleDotActive?: StyleProp<ViewStyle>;
}

/**
 * Space below the whole carousel, unless `style` brings a bottom margin of its own.
 */
export const CAROUSEL_ITEM_BOTTOM_GAP = 20;

function CustomCarousel({
  items,
  paginationType = PaginationType.Dots,
  style,
  styleDots,
  styleDotActive = dotStyles.current,
}: CustomCarouselProps) {
  const { showModal } = useModals();
  /** Few shoppers do it: its code comes with the first tap. */
  const enlarge = async (first: CommerceImage) => {
    // `showModal` isn't awaited, so a rejection of its promise ends in `noop`. The failure sheet
    // is thus for code that couldn't be loaded, not for a modal that was closed.
    try {
      const { ZoomModal } = await import('./ZoomModal');
      showModal(ZoomModal, { items, first }).catch(noop);
    } catch {
      showFailure();
    }
  };
  // An item without an address draws nothing and can't be tapped, but it still counts as a page.
  const drawPicture = (image: CommerceImage) =>
    image.uri ? (
      <Pressable
        role="button"
        aria-label={image.alt || TLi18n.string(keys.pdp.zoomHelp)}
        style={styles.page}
        onPress={() => enlarge(image)}
      >
        <Image source={image} resizeMode="cover" style={styles.picture} />
      </Pressable>
    ) : null;
  // Pages count from zero: page 0 of 3 reads "1/3".
  const drawNumber = (page: number, count: number) => (
    <Text style={styles.number}>{`${page + 1}/${count}`}</Text>
  );
  // The placeholder is for an empty list only; a list of items without addresses doesn't bring it
  // up.
  return (
    <View style={[styles.container, style]}>
      {items.length === 0 && (
        <Image source={assetsImages.imagePlaceholder} resizeMode="contain" style={styles.picture} />
      )}
      <MultiCarousel
        data={items}
        itemsPerPage={1}
        renderItem={({ item }) => drawPicture(item)}
        renderPageIndicator={paginationType === PaginationType.Numbers ? drawNumber : undefined}
        dotStyle={[dotStyles.dot, styleDots]}
        dotActiveStyle={styleDotActive}
        pageIndicatorStyle={styles.dots}
        style={styles.carousel}
        itemStyle={styles.item}
      />
    </View>
  );
}

/** The pictures of a product, page by page. A tap on one shows them all at full size. */
export const ResponsiveCarousel = withMediaQuery(CustomCarousel);

const styles = StyleSheet.create({
  container: { width: '100%', height: 444, marginBottom: CAROUSEL_ITEM_BOTTOM_GAP },
  carousel: { flex: 1 },
  item: { height: '100%' },
  page: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  dots: { marginTop: 20 },
  number: {
    ...textStyles.common,
    marginTop: 20,
    marginHorizontal: 20,
    fontSize: 15,
    lineHeight: 18,
    textAlign: 'right',
  },
});
