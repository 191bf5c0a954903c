/*
 * Lays all pictures side by side on one strip above a white ground, and puts the close button,
 * arrows and dots over it. It has no state of its own: the zoom passed in owns the strip, the
 * index and the phase. Fingers on a picture go to the zoom's handlers, which shift the strip
 * through its animated styles. The ground and the controls share one opacity, so they fade
 * together while a picture is dragged away or shrinks.
 */
import { Arrow } from '@framework/components/carousel/Arrow';
import { useEdition } from '@framework/components/edition';
import { useAppWindow } from '@platform/app-window';
import type { ReactNode } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import type { useZoom } from './use-zoom';
import { ZoomCarouselItem } from './ZoomCarouselItem';

export interface ZoomImage {
  /**
   * The thumbnails and the carousel itself draw this one.
   */
  src: ImageSourcePropType;
  /** Shown instead when the picture is zoomed. */
  zoomSrc?: ImageSourcePropType;
}

interface ZoomImagesProps {
  images: readonly ZoomImage[];
  /**
   * Has to be the gap that the zoom was made with, as the strip's resting places are counted from
   * it. In a window 390 wide with a gap of 4, the third picture begins at 2 * 394 = 788.
   */
  gap: number;
  zoom: ReturnType<typeof useZoom>;
  showArrow?: boolean;
  /**
   * Replaces the button only: its place and its fading stay.
   */
  renderCloseButton?: (closeZoom: () => void) => ReactNode;
  closeButtonStyle?: StyleProp<ViewStyle>;
  /** Tell which picture of how many is shown. */
  dots: ReactNode;
  dotsStyle?: StyleProp<ViewStyle>;
}

/** The zoomed pictures on their white ground, with the ways on and back. */
export function ZoomImages({
  images,
  gap,
  zoom,
  showArrow = false,
  renderCloseButton,
  closeButtonStyle,
  dots,
  dotsStyle,
}: ZoomImagesProps) {
  const { i18n, keys } = useEdition();
  // Each place is as wide as the window, the same width from which the zoom counts where the strip
  // rests.
  const { width } = useAppWindow();
  // Until the state is open, the other pictures are transparent, so that a single one seems to
  // grow out of the carousel. They keep their room, without which the strip's offsets would be
  // wrong.
  const { strip, state, currentZoomIndex, closeZoom, handlers } = zoom;
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.ground, strip.opacityStyle]} />
      <Animated.View style={[styles.strip, { gap }, strip.sizeStyle]}>
        {images.map(({ src, zoomSrc }, index) => (
          <View
            key={String(index)}
            style={{ width, opacity: state === 'open' || index === currentZoomIndex ? 1 : 0 }}
          >
            <ZoomCarouselItem {...handlers}>
              <Image source={zoomSrc ?? src} resizeMode="contain" style={{ width, height: width }} />
            </ZoomCarouselItem>
          </View>
        ))}
      </Animated.View>
      <Animated.View style={[styles.close, strip.opacityStyle, closeButtonStyle]}>
        {renderCloseButton ? (
          renderCloseButton(closeZoom)
        ) : (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={i18n.string(keys.tessel.selector.close)}
            style={styles.cross}
            onPress={closeZoom}
          >
            <View style={[styles.line, styles.falling]} />
            <View style={[styles.line, styles.rising]} />
          </TouchableOpacity>
        )}
      </Animated.View>
      {showArrow && (
        <Animated.View style={[styles.arrows, strip.opacityStyle]}>
          {currentZoomIndex > 0 && <Arrow to="previous" onPress={zoom.goToZoomPrev} />}
          {currentZoomIndex < images.length - 1 && <Arrow to="next" onPress={zoom.goToZoomNext} />}
        </Animated.View>
      )}
      <Animated.View style={[styles.dots, strip.opacityStyle, dotsStyle]}>{dots}</Animated.View>
    </View>
  );
}

/**
 * The strip scales from its top left corner because its x and y are counted for that corner;
 * scaled from the middle, a picture would miss its like in the carousel. The layer of the arrows
 * lets touches between them through to the pictures, and the dots take none. The cross is two thin
 * lines turned by 45 and 135 degrees about the same middle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  strip: { position: 'absolute', height: '100%', flexDirection: 'row', transformOrigin: 'top left' },
  close: { position: 'absolute', top: 30, left: 10 },
  cross: { width: 35, height: 35, justifyContent: 'center' },
  line: { position: 'absolute', width: 35, height: 1, backgroundColor: '#555' },
  falling: { transform: [{ rotate: '45deg' }] },
  rising: { transform: [{ rotate: '135deg' }] },
  arrows: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  dots: { position: 'absolute', bottom: 20, width: '100%', pointerEvents: 'none' },
});
