/*
 * Lists the chosen photos, each with a button to remove it and a field for its caption. Which rows
 * show follows from `selectedImages`, but their order and numbers come from the list as it was on
 * opening. Captions have no callback: they are written into the items that the parent holds, and
 * go out with these when step 3 submits.
 */
import { chosenState } from '@framework/components/chosen-state';
import { PhotoView } from '@platform/PhotoView';
import type { MediaItem } from '@src/data/photo-submission';
import { keys, TLi18n } from '@src/i18n';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { keyboardShouldPersistTaps } from '@src/widgets/forms/form-options';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

const texts = keys.stylesByYou;

interface StyledByYouStep2Props {
  selectedImages: readonly MediaItem[];
  onImagePress: (image: MediaItem) => void;
  /**
   * Apart from `onImagePress`, because the parent goes back to step 1 when this takes the last
   * photo.
   */
  onRemovePress: (image: MediaItem) => void;
}

/** The shopper looks at their choice again, and writes something to the photos. */
export function StyledByYouStep2({ selectedImages, onImagePress, onRemovePress }: StyledByYouStep2Props) {
  // Each keeps its place when others go, and with it what stands in its field.
  const [images] = useState(selectedImages);
  return (
    <ScrollView {...keyboardShouldPersistTaps} contentContainerStyle={styles.list}>
      {images.map((image, index) => {
        // Skipped, not filtered out beforehand, so that `index` holds: of three photos with the
        // second removed, Photo 1 and Photo 3 remain. If the third became Photo 2, it would take
        // over that key, and with it the field of the removed photo.
        if (!selectedImages.includes(image)) return null;
        const name = TLi18n.string(texts.photo, { position: index + 1 });
        return (
          <View key={name} role="group" aria-label={name} style={styles.row}>
            <View style={styles.photo}>
              <Touchable {...chosenState(true)} aria-label={name} onPress={() => onImagePress(image)}>
                <PhotoView uri={image.url} style={styles.image} />
              </Touchable>
              <ButtonSmall text={TLi18n.string(texts.remove)} onPress={() => onRemovePress(image)} />
            </View>
            <FormTextInput
              formFieldName="caption"
              title={TLi18n.string(texts.addACaptions)}
              multiline
              overwriteHandleChange
              onChangeText={(text) => {
                // Changes the parent's own item, without a render. Set on a copy, the caption
                // would be lost, as the parent sends the objects it has.
                image.caption = text;
              }}
              containerStyles={styles.caption}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20, padding: 20 },
  row: { flexDirection: 'row', gap: 20 },
  photo: { gap: 10, width: 89 },
  image: { width: 89, height: 89 },
  caption: { flex: 1, marginBottom: 0 },
});
