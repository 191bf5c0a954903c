/*
 * Joins a paged carousel to a modal in which the same pictures are zoomed. The carousel reports
 * its slides, and the index kept from them feeds the thumbnails, the dots and the picture at which
 * a zoom begins. The other way round, a pressed thumbnail or a page turned in the zoom moves the
 * carousel through its controller. The drawn pictures enter their views in a shared record, which
 * the zoom measures when it opens and closes.
 */
import {
  type CarouselController,
  MultiCarousel,
  type MultiCarouselProps,
} from '@framework/components/carousel/MultiCarousel';
import { PageIndicator } from '@framework/components/carousel/PageIndicator';
import { useEdition } from '@framework/components/edition';
import { forgiving } from '@framework/components/forgiving';
import { Modal } from '@framework/components/layers/Modal';
import { pictures } from '@framework/components/pictures';
import { useAppWindow } from '@platform/app-window';
import { systemTouches } from '@platform/system-touches';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Thumbnails } from './Thumbnails';
import { useSpread } from './use-spread';
import { type ImageViews, useZoom } from './use-zoom';
import { type ZoomImage, ZoomImages } from './ZoomImages';

/**
 * Most of these go straight on to the carousel. The peek size and the centre mode are taken out
 * first, since the width of a picture is counted from them, while the arrows and the look of the
 * dots are used a second time in the zoom.
 */
interface ZoomCarouselProps
  extends Pick<
    MultiCarouselProps<ZoomImage>,
    | 'peekSize'
    | 'centerMode'
    | 'showArrow'
    | 'nextArrowOnBlur'
    | 'renderPageIndicator'
    | 'pageIndicatorStyle'
    | 'dotStyle'
    | 'dotActiveStyle'
    | 'contentContainerStyle'
  > {
  images?: readonly ZoomImage[];
  /** Between two pictures. */
  gapSize?: number;
  /** As high as there is room. */
  fillContainer?: boolean;
  /** Draws a picture of the carousel. Its view has to be put into the list, at the index: the zoom begins there. */
  renderImage?: (
    image: ZoomImage,
    index: number,
    imageViews: ImageViews,
    imageWidth: number,
    imageHeight: number,
    openZoom: () => void,
  ) => ReactNode;

  /**
   * Two fingers spread on the carousel still open the zoom when the button is hidden.
   */
  hideZoomButton?: boolean;
  renderZoomButton?: (openZoom: () => void) => ReactNode;
  zoomButtonStyle?: StyleProp<ViewStyle>;

  showThumbnails?: boolean;
  /**
   * Called only while showThumbnails is set, and replaces the whole row.
   */
  renderThumbnails?: (currentIndex: number, handleThumbPress: (index: number) => void) => ReactNode;
  thumbnailContainerStyle?: StyleProp<ViewStyle>;
  thumbnailStyle?: StyleProp<ImageStyle>;

  /** Draws all that is shown when a picture is zoomed. */
  renderModalContent?: (closeZoom: () => void) => ReactNode;
  /**
   * Without effect when renderModalContent is given, as are the two styles below: the zoomed
   * pictures that use them aren't drawn then.
   */
  renderCloseButton?: (closeZoom: () => void) => ReactNode;
  closeButtonStyle?: StyleProp<ViewStyle>;
  pageIndicatorZoomStyle?: StyleProp<ViewStyle>;
}

/** Pictures page by page, each of which can be shown as wide as the window, and larger. */
export const ZoomCarousel = forgiving(function ZoomCarousel({
  images = [],
  peekSize = 0,
  gapSize,
  centerMode = false,
  fillContainer = false,
  renderImage,
  hideZoomButton = false,
  renderZoomButton,
  zoomButtonStyle,
  showThumbnails = false,
  renderThumbnails,
  thumbnailContainerStyle,
  thumbnailStyle,
  renderModalContent,
  renderCloseButton,
  closeButtonStyle,
  pageIndicatorZoomStyle,
  ...carouselProps
}: ZoomCarouselProps) {
  const { i18n, keys } = useEdition();
  const { showArrow, renderPageIndicator, dotStyle, dotActiveStyle } = carouselProps;
  // A gap of 0 counts as none told and becomes 1 as well. A fraction such as 2.5 is reported below
  // but still used.
  const gap = gapSize || 1;
  useEffect(() => {
    if (!Number.isInteger(gap)) console.error(`ZoomCarousel: gapSize must be an integer but got ${gap}`);
  }, [gap]);

  const window = useAppWindow();
  // The window's width serves for the first drawing, until the layout tells how wide the carousel
  // itself is.
  const [width, setWidth] = useState(window.width);
  // With a width of 390, a peek of 20 and a gap of 4, a page is 390 - 40 - 4 = 346 wide when
  // centred, else 390 - 20 = 370. The picture is a gap narrower, 342 or 366, and its margins below
  // fill the page up again. The peek given to the carousel has to agree: centred it is 20 + 2 on
  // either side, which leaves 346 too.
  const itemWidth = centerMode ? width - 2 * peekSize - gap : width - peekSize;
  const imageSize = itemWidth - gap;

  const multiCarousel = useRef<CarouselController>(undefined);
  const [reportedIndex, setReportedIndex] = useState(0);
  // The list may have become shorter since the last report: index 4 of what are now three pictures
  // counts as 2, and an empty list gives 0.
  const currentIndex = Math.min(reportedIndex, Math.max(images.length - 1, 0));
  // Moves only the carousel. The current index follows when the carousel reports the slide, and
  // nothing happens before there is a controller.
  const handleThumbPress = (index: number) => void multiCarousel.current?.goTo(index);

  // The same record for as long as the component lives, changed in place. Writing a view into it
  // draws nothing anew, and the zoom finds the latest views when it measures.
  const [imageViews] = useState<ImageViews>({});
  const zoom = useZoom({
    imageCount: images.length,
    gap,
    imageViews,
    currentIndex,
    // Jumps without animation, because closing the zoom measures the picture's view in the
    // carousel, which has to stand in its place by then.
    onPageChange: (index) => void multiCarousel.current?.goTo(index, { animated: false }),
  });
  const { openZoom, closeZoom } = zoom;
  const spread = useSpread(openZoom);

  const fill = fillContainer && styles.fill;
  // An owner's renderImage gets the same size as width and height, even when the container is
  // filled. If it doesn't enter its view in the record, openZoom finds no place to begin and does
  // nothing.
  const drawImage = (image: ZoomImage, index: number) =>
    renderImage ? (
      renderImage(image, index, imageViews, imageSize, imageSize, openZoom)
    ) : (
      <View
        ref={(view) => {
          // React passes null when the view goes away. The zoom then has no origin for this index:
          // it won't open there, and closing fades the picture where it rests.
          imageViews[index] = view;
        }}
        style={[
          { width: imageSize, height: fillContainer ? '100%' : imageSize },
          centerMode ? { marginHorizontal: gap / 2 } : { marginRight: gap },
        ]}
      >
        <Image source={image.src} resizeMode="contain" style={styles.image} />
      </View>
    );
  return (
    <View style={fill}>
      <View style={fill} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View {...spread} style={[systemTouches('pan-x pan-y'), fill]}>
          <MultiCarousel
            {...carouselProps}
            data={images}
            itemsPerPage={1}
            peekSize={centerMode ? peekSize + gap / 2 : peekSize}
            centerMode={centerMode}
            renderItem={({ item, index }) => <>{drawImage(item, index)}</>}
            carouselController={(controller) => {
              multiCarousel.current = controller;
            }}
            onSlideChange={({ nextIndex }) => setReportedIndex(nextIndex)}
            itemUpdated={(before, now, _page, fadeIn) => {
              // Fades only when a place that had a picture gets another. Sources are compared by
              // identity, so a new object with the same address counts as another picture.
              if (before && now && before.src !== now.src) fadeIn();
            }}
            style={fill}
            itemStyle={fillContainer && styles.high}
          />
        </View>
        {!hideZoomButton && (
          <View style={[styles.zoomButton, zoomButtonStyle]}>
            {renderZoomButton ? (
              renderZoomButton(openZoom)
            ) : (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={i18n.string(keys.tessel.zoomCarousel.actions.fullscreen.actionBtn)}
                style={styles.dimmed}
                onPress={openZoom}
              >
                <Image source={pictures.search} style={styles.zoomIcon} />
              </TouchableOpacity>
            )}
          </View>
        )}
      </View>
      {showThumbnails &&
        (renderThumbnails ? (
          renderThumbnails(currentIndex, handleThumbPress)
        ) : (
          <Thumbnails
            images={images}
            currentIndex={currentIndex}
            onPress={handleThumbPress}
            containerStyle={thumbnailContainerStyle}
            style={thumbnailStyle}
          />
        ))}
      <Modal
        aria-label={i18n.string(keys.tessel.zoomCarousel.actions.zoom.actionBtn)}
        visible={zoom.state !== 'closed'}
        transparent
        animationType="none"
        onRequestClose={closeZoom}
      >
        {renderModalContent ? (
          renderModalContent(closeZoom)
        ) : (
          <ZoomImages
            images={images}
            gap={gap}
            zoom={zoom}
            showArrow={showArrow}
            renderCloseButton={renderCloseButton}
            closeButtonStyle={closeButtonStyle}
            dots={
              renderPageIndicator ? (
                renderPageIndicator(currentIndex, images.length)
              ) : (
                <PageIndicator
                  itemsCount={images.length}
                  currentIndex={currentIndex}
                  dotStyle={dotStyle}
                  dotActiveStyle={dotActiveStyle}
                />
              )
            }
            dotsStyle={pageIndicatorZoomStyle}
          />
        )}
      </Modal>
    </View>
  );
});

/**
 * The zoom button is placed from the corner of the view around the carousel. The thumbnails lie
 * outside that view, so showing them doesn't put the button over them.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  high: { height: '100%' },
  image: { width: '100%', height: '100%' },
  zoomButton: { position: 'absolute', right: 50, bottom: 30, zIndex: 100 },
  dimmed: { opacity: 0.5 },
  zoomIcon: { width: 25, height: 25 },
});
