/*
 * Draws photos three to a row, each with a box that is ticked while the photo is among the chosen
 * ones. It keeps no state: a press only hands the item to `onPress`, and the tick changes once the
 * parent passes another `selectedImages`. As the choice may span several sources, that list can
 * hold items that aren't in `images`.
 */
import { chosenState } from '@framework/components/chosen-state';
import { Grid } from '@framework/components/scrolling/Grid';
import { PhotoView } from '@platform/PhotoView';
import type { MediaItem } from '@src/data/photo-submission';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, View } from 'react-native';

interface GallerySelectorProps {
  /**
   * Each needs a `url` of its own, as that is its key in the grid.
   */
  images: readonly MediaItem[];
  selectedImages: readonly MediaItem[];
  onPress: (image: MediaItem) => void;
}

/** Photos to tick. */
export const GallerySelector = ({ images, selectedImages, onPress }: GallerySelectorProps) => (
  <Grid
    data={images}
    columns={3}
    keyExtractor={({ url }) => url}
    renderItem={({ item, index }) => {
      // Compared by identity, not by `url`: a copy of a chosen photo would show without a tick.
      const isSelected = selectedImages.includes(item);
      return (
        <Touchable
          {...chosenState(isSelected)}
          aria-label={TLi18n.string(keys.stylesByYou.photo, { position: index + 1 })}
          style={styles.photo}
          onPress={() => onPress(item)}
        >
          <PhotoView uri={item.url} style={styles.image} />
          <View style={[styles.box, isSelected && styles.ticked]}>
            {isSelected && <Icon icon="whiteCheck" size={14} />}
          </View>
        </Touchable>
      );
    }}
  />
);

const styles = StyleSheet.create({
  photo: { alignItems: 'center', gap: 10, marginBottom: 20 },
  image: { width: 89, height: 89 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.iconPrimary,
  },
  ticked: { backgroundColor: palette.iconPrimary },
});
