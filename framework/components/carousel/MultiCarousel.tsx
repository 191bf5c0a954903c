import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import { keyOf } from '@framework/components/scrolling/key-of';
import { useAppWindow } from '@platform/app-window';
import {
  type ComponentRef,
  type ComponentType,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  type AccessibilityProps,
  Animated,
  type LayoutChangeEvent,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Arrow } from './Arrow';
import { cutIntoPages, isNear, pageAt } from './carousel-pages';
import { PageIndicator, type PageIndicatorProps } from './PageIndicator';
import { pageStart, snappingList } from './snapping-styles';
import { type ItemFadeOptions, useItemFade } from './use-item-fade';
import { usePagingOnDrag } from './use-paging-on-drag';

interface MoveOptions {
  animated?: boolean;
}

/** Moves a carousel from outside. Each promise settles once the move has begun. */
export interface CarouselController {
  goTo: (page: number, options?: MoveOptions) => Promise<void>;
  /** From the last page to the first. */
  goToNext: (options?: MoveOptions) => Promise<void>;
  goToPrev: (options?: MoveOptions) => Promise<void>;
  /** Back to where the current page begins. */
  goToOrigin: (options?: MoveOptions) => Promise<void>;
}

export interface MultiCarouselProps<Item>
  extends ItemFadeOptions<Item>,
    Pick<AccessibilityProps, 'accessible' | 'accessibilityHint' | 'accessibilityLabel' | 'accessibilityRole'>,
    Pick<ScrollViewProps, 'scrollEnabled'> {
  data?: readonly Item[];
  renderItem?: (item: ListRenderItemInfo<Item>) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  /** A fraction lets a part of the next item show; "auto" takes as many as fit. */
  itemsPerPage?: number | 'auto';
  /** With "auto", in points. */
  itemWidth?: number;
  /** With a number of items: points beside them that show a glimpse of the next page. */
  peekSize?: number;
  /** Keeps the peek free on both sides. */
  centerMode?: boolean;

  autoplay?: boolean;
  /** Between two moves, in milliseconds. The moves of a very short one jump. */
  autoplayTimeoutDuration?: number;
  /** Given anew whenever the page or the layout has changed. */
  carouselController?: (controller: CarouselController) => void;
  onSlideChange?: (change: { currentIndex: number; nextIndex: number }) => void;

  showArrow?: boolean;
  prevArrowContainerStyle?: StyleProp<ViewStyle>;
  prevArrowStyle?: StyleProp<ViewStyle>;
  prevArrowOnBlur?: TouchableOpacityProps['onBlur'];
  nextArrowContainerStyle?: StyleProp<ViewStyle>;
  nextArrowStyle?: StyleProp<ViewStyle>;
  nextArrowOnBlur?: TouchableOpacityProps['onBlur'];

  hidePageIndicator?: boolean;
  /** Told the number of items, not of pages. */
  renderPageIndicator?: (currentIndex: number, itemCount: number) => ReactNode;
  PageIndicatorComponent?: ComponentType<PageIndicatorProps> | ReactElement;
  pageIndicatorStyle?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  dotActiveStyle?: StyleProp<ViewStyle>;

  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  dataSet?: Record<string, string>;
}

const separators = { highlight: () => {}, unhighlight: () => {}, updateProps: () => {} };

interface LateItemProps {
  isWanted: boolean;
  draw: () => ReactNode;
}

/** Drawn once it is wanted, an item stays, with all that was chosen in it. */
function LateItem({ isWanted, draw }: LateItemProps) {
  const [isDrawn, setDrawn] = useState(isWanted);
  if (isWanted && !isDrawn) setDrawn(true);
  return isDrawn && draw();
}

/** A horizontal list that moves page by page. */
export function MultiCarousel<Item>({
  data,
  renderItem,
  keyExtractor = keyOf,
  itemsPerPage = 'auto',
  itemWidth = 175,
  peekSize = 0,
  centerMode = false,
  autoplay = false,
  autoplayTimeoutDuration = 5000,
  carouselController,
  onSlideChange,
  itemUpdated,
  itemsAreEqual,
  showArrow = false,
  prevArrowContainerStyle,
  prevArrowStyle,
  prevArrowOnBlur,
  nextArrowContainerStyle,
  nextArrowStyle,
  nextArrowOnBlur,
  hidePageIndicator = false,
  renderPageIndicator,
  PageIndicatorComponent = PageIndicator,
  pageIndicatorStyle,
  dotStyle,
  dotActiveStyle,
  style,
  contentContainerStyle,
  itemStyle,
  ...listProps
}: MultiCarouselProps<Item>) {
  const list = useRef<ComponentRef<typeof HorizontalRow>>(null);
  // Most carousels are as wide as the app. Drawn without a width, the items would jump to theirs a moment later.
  const [width, setWidth] = useState(useAppWindow().width);
  const itemCount = data?.length ?? 0;
  const pages = cutIntoPages({ width, itemCount, itemsPerPage, itemWidth, peekSize, centerMode });
  const { pageWidth, pageCount } = pages;
  const lastPage = Math.max(pageCount - 1, 0);

  // Scroll reports come faster than drawings, so the page they have reached is kept beside the one that is drawn.
  const [reportedPage, setReportedPage] = useState(0);
  const reached = useRef(0);
  const page = Math.min(reportedPage, lastPage);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize } = nativeEvent;
    // The last report of a list can come after the list has gone.
    if (contentSize.width === 0) return;
    const currentIndex = Math.min(reached.current, lastPage);
    const nextIndex = pageAt(contentOffset.x, contentSize.width, pages);
    if (nextIndex !== currentIndex) onSlideChange?.({ currentIndex, nextIndex });
    reached.current = nextIndex;
    setReportedPage(nextIndex);
  };
  const hasList = itemCount > 1;
  // Taken away and put back, it begins at its start.
  useEffect(() => {
    if (!hasList) return;
    reached.current = 0;
    setReportedPage(0);
  }, [hasList]);

  const controller = useMemo((): CarouselController => {
    const goTo: CarouselController['goTo'] = async (target, { animated = true } = {}) =>
      list.current?.scrollTo({ x: target * pageWidth, animated });
    return {
      goTo,
      goToNext: (options) => goTo(page < lastPage ? page + 1 : 0, options),
      goToPrev: (options) => goTo(Math.max(page - 1, 0), options),
      goToOrigin: (options) => goTo(page, options),
    };
  }, [page, lastPage, pageWidth]);
  const handOver = useEffectEvent((renewed: CarouselController) => carouselController?.(renewed));
  useEffect(() => handOver(controller), [controller]);

  // Pages of another width begin elsewhere: without this the dots would mark one that isn't shown.
  const realign = useEffectEvent((newPageWidth: number) => {
    if (page > 0) list.current?.scrollTo({ x: page * newPageWidth, animated: false });
  });
  useEffect(() => realign(pageWidth), [pageWidth]);

  const [isLooping, setLooping] = useState(true);
  useEffect(() => {
    if (!autoplay || !isLooping || pageWidth <= 0) return;
    const animated = autoplayTimeoutDuration > 300;
    const timer = setTimeout(() => controller.goToNext({ animated }), autoplayTimeoutDuration);
    return () => clearTimeout(timer);
  }, [autoplay, isLooping, autoplayTimeoutDuration, controller, pageWidth]);

  const paging = usePagingOnDrag({
    toNext: controller.goToNext,
    toPrevious: controller.goToPrev,
    toCurrent: controller.goToOrigin,
  });

  const opacity = useItemFade(data, page, { itemUpdated, itemsAreEqual });

  useEffect(() => {
    if (itemsPerPage !== 'auto' && itemsPerPage <= 0) {
      console.error(`MultiCarousel: itemsPerPage must be greater than 0, received ${itemsPerPage}`);
    }
  }, [itemsPerPage]);
  useEffect(() => {
    if (!Number.isInteger(peekSize * 2)) {
      console.error(`MultiCarousel: (peekSize * 2) must be an integer but got (${peekSize} * 2)`);
    }
  }, [peekSize]);

  if (!data) return null;
  // Browsers tell of no width while another screen is in view. The page is to be there afterwards.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setWidth((known) => nativeEvent.layout.width || known);
  const frame = [{ width: pages.itemWidth }, itemStyle];
  const [only] = data;
  if (!hasList) {
    return (
      <View style={[styles.single, style]} onLayout={measure}>
        <View style={frame}>{only !== undefined && renderItem?.({ item: only, index: 0, separators })}</View>
      </View>
    );
  }

  const drawDots = () => {
    if (renderPageIndicator) return renderPageIndicator(page, itemCount);
    if (isValidElement(PageIndicatorComponent)) return PageIndicatorComponent;
    const Dots = PageIndicatorComponent as ComponentType<PageIndicatorProps>;
    return (
      <Dots
        itemsCount={pageCount}
        currentIndex={page}
        style={pageIndicatorStyle}
        dotStyle={dotStyle}
        dotActiveStyle={dotActiveStyle}
      />
    );
  };
  const inset = centerMode ? Math.max((width - pageWidth) / 2, 0) : 0;
  const pressArrow = (move: CarouselController['goToNext']) => () => {
    setLooping(false);
    void move();
  };
  return (
    <Animated.View style={[styles.clipping, style, { opacity }]}>
      <HorizontalRow
        ref={list}
        // With a keyboard it is scrolled by the arrow keys.
        tabIndex={0}
        decelerationRate={0}
        snapToInterval={pageWidth}
        snapToAlignment="start"
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={measure}
        style={snappingList(inset)}
        // In a browser, one of 0 would take the place of the given paddings.
        contentContainerStyle={[inset > 0 && { paddingHorizontal: inset }, contentContainerStyle]}
        {...paging}
        {...listProps}
      >
        {data.map((item, index) => (
          <View
            key={keyExtractor(item, index)}
            style={[frame, index % pages.itemsPerPage === 0 && pageStart]}
          >
            <LateItem
              // One that moves by itself mustn't grow, and push down what somebody reads below it.
              isWanted={autoplay || isNear(index, page, pages)}
              draw={() => renderItem?.({ item, index, separators })}
            />
          </View>
        ))}
      </HorizontalRow>
      {!hidePageIndicator && drawDots()}
      {showArrow && page > 0 && (
        <Arrow
          to="previous"
          style={prevArrowContainerStyle}
          chevronStyle={prevArrowStyle}
          onPress={pressArrow(controller.goToPrev)}
          onBlur={prevArrowOnBlur}
        />
      )}
      {showArrow && page < lastPage && (
        <Arrow
          to="next"
          style={nextArrowContainerStyle}
          chevronStyle={nextArrowStyle}
          onPress={pressArrow(controller.goToNext)}
          onBlur={nextArrowOnBlur}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  single: { alignItems: 'center' },
  clipping: { overflow: 'hidden' },
});
