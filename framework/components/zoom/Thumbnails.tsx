/*
 * Turns a list of pictures into a row of buttons, each with its picture cropped to a small square.
 * It keeps no state: a press only hands the index to the owner, and the red border moves once the
 * owner passes a new currentIndex back.
 */
import { chosenState } from '@framework/components/chosen-state';
import { useEdition } from '@framework/components/edition';
import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import type { ZoomImage } from './ZoomImages';

interface ThumbnailsProps {
  images: readonly ZoomImage[];
  currentIndex: number;
  onPress: (index: number) => void;
  /**
   * Goes to the content of the row, after its own gap and padding, so it can replace both.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches each picture and comes last, so it can change the size and also the border that marks
   * the current one.
   */
  style?: StyleProp<ImageStyle>;
}

/** All pictures of a carousel in small, each of which leads to its page. */
export function Thumbnails({ images, currentIndex, onPress, containerStyle, style }: ThumbnailsProps) {
  const { i18n, keys } = useEdition();
  return (
    <HorizontalRow style={styles.list} contentContainerStyle={[styles.row, containerStyle]}>
      {images.map(({ src }, index) => (
        <TouchableOpacity
          key={String(index)}
          accessibilityRole="button"
          accessibilityLabel={i18n.string(keys.tessel.zoomCarousel.actions.focus.actionBtn)}
          {...chosenState(index === currentIndex)}
          onPress={() => onPress(index)}
        >
          <Image
            source={src}
            resizeMode="cover"
            style={[styles.thumbnail, index === currentIndex && styles.current, style]}
          />
        </TouchableOpacity>
      ))}
    </HorizontalRow>
  );
}

const styles = StyleSheet.create({
  // The pictures above take the rest.
  list: { flexGrow: 0 },
  row: { gap: 10, padding: 10 },
  thumbnail: { width: 50, height: 50 },
  current: { borderWidth: 3, borderColor: 'red' },
});
