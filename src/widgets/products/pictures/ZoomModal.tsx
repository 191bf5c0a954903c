import { makeModal } from '@framework/app-shell/modals';
import type { CommerceImage } from '@framework/commerce/records';
import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { useAppWindow } from '@platform/app-window';
import { useDialogTitle } from '@platform/dialog-title';
import { ZoomView } from '@platform/zoom-view';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CloseButton } from '@src/widgets/buttons/CloseButton';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { dotStyles } from './dot-styles';

interface ZoomInput {
  items: readonly CommerceImage[];
  /** The one that was tapped. The others follow it in their order. */
  first: CommerceImage;
}

/** The pictures of a product as large as the screen, and larger. */
export const ZoomModal = makeModal<ZoomInput>(
  function Zoom({ items, first, resolve }) {
    const { width, height } = useAppWindow();
    const titleId = useDialogTitle();
    const [isEnlarged, setEnlarged] = useState(false);
    return (
      <View style={styles.screen}>
        <MultiCarousel
          data={[first, ...items.filter(({ uri }) => uri !== first.uri)]}
          itemsPerPage={1}
          renderItem={({ item }) => (
            <View style={{ width, height }}>
              <ZoomView onEnlarge={setEnlarged}>
                <Image
                  id={item === first ? titleId : undefined}
                  accessible
                  role="img"
                  // Browsers know no `alt` of it.
                  aria-label={item.alt || TLi18n.string(keys.pdp.zoomHelp)}
                  source={item}
                  resizeMode="contain"
                  style={{ width, height }}
                />
              </ZoomView>
            </View>
          )}
          dotStyle={[dotStyles.dot, styles.dot]}
          dotActiveStyle={[dotStyles.current, styles.dot]}
          pageIndicatorStyle={styles.dots}
        />
        {!isEnlarged && <BrandText style={styles.hint}>{TLi18n.string(keys.pdp.zoomHelp)}</BrandText>}
        <CloseButton icon="closeOutlineWhite" style={styles.cross} onPress={() => resolve()} />
      </View>
    );
  },
  { navigationOptions: { modalPresentationStyle: 'fullScreen', statusBar: { style: 'light' } } },
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.almostBlack },
  dot: { backgroundColor: palette.white },
  dots: { position: 'absolute', bottom: 65 },
  hint: {
    position: 'absolute',
    bottom: 95,
    width: '100%',
    color: palette.white,
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'center',
    // On a narrow screen it is below the picture, else over its lower edge.
    textShadowColor: palette.black,
    textShadowRadius: 6,
    pointerEvents: 'none',
  },
  // With a ground of its own for when a light picture is behind it.
  cross: {
    position: 'absolute',
    top: 65,
    right: 20,
    borderRadius: 100,
    backgroundColor: palette.backgroundModal,
  },
});
