import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { useAppWindow } from '@platform/app-window';
import { keys, TLi18n } from '@src/i18n';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { StyleSheet } from 'react-native';
import { GarmentPicture } from './GarmentPicture';
import { OutfitSlide } from './OutfitSlide';
import type { OutfitRowState } from './use-outfit-row';

/** The products of a row side by side. The one in the middle is chosen. */
export function OutfitCarousel({ row }: { row: OutfitRowState }) {
  const { products, nextCount, chosen } = row;
  const window = useAppWindow();
  const width = Math.round(window.width / 3);
  const height = window.height / row.type.picturesInWindow;
  return (
    <MultiCarousel
      key={row.listingNumber}
      accessibilityLabel={row.title}
      data={nextCount > 0 ? [...products, 'load more'] : products}
      // By their places: what has been loaded takes that of the tile, and there the row stays.
      keyExtractor={(_, index) => String(index)}
      itemsPerPage={1}
      peekSize={width}
      centerMode
      hidePageIndicator
      carouselController={row.setCarousel}
      onSlideChange={({ nextIndex }) => row.choosePlace(nextIndex)}
      renderItem={({ index }) => {
        const product = products[index];
        const isInTheMiddle = product === chosen;
        return (
          <OutfitSlide isInTheMiddle={isInTheMiddle} height={height}>
            {product ? (
              <GarmentPicture images={product.images} resizeMode={row.pictureFit} style={styles.picture} />
            ) : (
              <CTAButton
                text={TLi18n.string(keys.mixNMatch.loadMore, { count: nextCount })}
                style={styles.loadMore}
                // The keyboard would bring it to the middle on its way through the screen, in place of the choice.
                touchableOpacityProps={{ tabIndex: isInTheMiddle ? 0 : -1 }}
                handleOnPress={row.loadMore}
              />
            )}
          </OutfitSlide>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  loadMore: { borderRadius: 100 },
});
