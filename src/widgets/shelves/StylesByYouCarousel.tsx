/*
 * Shows photos for one product in a carousel, with a heading above and a line of hash tags and an
 * upload button below. Without photos just the carousel is left out, so the way to upload stays.
 * The carousel's item width is the photo's width plus its right margin, both read from the shared
 * theme style, so these two must stay plain numbers.
 */
import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { keys, TLi18n } from '@src/i18n';
import { StyledByYouStyles as styles } from '@src/theme';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { Image, Text, View } from 'react-native';
import { useCuralateGetMedia } from './use-curalate-get-media';

interface StylesByYouCarouselProps {
  productId: string;
  handleUploadYourLookPress: () => void;
}

/** Photos in which customers wear the product, and the way to add one's own. */
export function StylesByYouCarousel({ productId, handleUploadYourLookPress }: StylesByYouCarouselProps) {
  const photos = useCuralateGetMedia(productId);
  // Used twice: as the heading that is seen, and as the name of the group for screen readers.
  const title = TLi18n.string(keys.stylesByYou.title);
  return (
    // The photos have no words of their own.
    <View role="group" aria-label={title} style={styles.container}>
      <CarouselHeader text={title} />
      {photos.length > 0 && (
        <MultiCarousel
          data={photos}
          itemWidth={styles.itemContainer.width + styles.itemContainer.marginRight}
          hidePageIndicator
          renderItem={({ item }) => (
            <View style={styles.itemContainer}>
              <Image source={item} style={styles.itemImage} />
            </View>
          )}
        />
      )}
      <Text style={styles.hashTag}>{TLi18n.string(keys.stylesByYou.hashTags)}</Text>
      <CTAButton
        text={TLi18n.string(keys.stylesByYou.uploadYourLook)}
        style={styles.button}
        handleOnPress={handleUploadYourLookPress}
      />
    </View>
  );
}
