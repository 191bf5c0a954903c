import { pipe } from '@framework/cellary/functions';
import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { Children, type ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface CarouselProps {
  /** Of the slides. */
  height?: number;
  /** Turns by itself, and begins anew after its last slide. */
  loop?: boolean;
  showsPagination?: boolean;
  pageIndicatorColor?: ColorValue;
  currentPageIndicatorColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  /** The slides. */
  children?: ReactNode;
}

const drawSlide = ({ item }: { item: ReactNode }) => <>{item}</>;

/** Slides may have the same id in their document: their places tell them apart. */
const keyOfPlace = (_: ReactNode, index: number) => String(index);

const inColor = (backgroundColor?: ColorValue): ViewStyle => (backgroundColor ? { backgroundColor } : {});

/** One slide after the other. */
const BaseCarousel = ({
  height,
  loop = false,
  showsPagination = false,
  pageIndicatorColor,
  currentPageIndicatorColor,
  style,
  children,
}: CarouselProps) => (
  <MultiCarousel
    data={Children.toArray(children)}
    renderItem={drawSlide}
    keyExtractor={keyOfPlace}
    itemsPerPage={1}
    autoplay={loop}
    hidePageIndicator={!showsPagination}
    pageIndicatorStyle={styles.dots}
    dotStyle={inColor(pageIndicatorColor)}
    dotActiveStyle={inColor(currentPageIndicatorColor)}
    itemStyle={{ height }}
    style={style}
  />
);

export const Carousel = pipe(BaseCarousel, withMediaQuery, withConditional());

const styles = StyleSheet.create({ dots: { marginTop: 12 } });
