import { PageIndicator } from '@framework/components/carousel/PageIndicator';
import { edgeSpace } from '@framework/engagement/blocks/nesting/card-style';
import { withoutUndefined } from '@framework/without-undefined';
import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useCarouselContext } from './carousel-context';

export interface Pagination {
  dotColor?: string;
  dotSize?: number;
  /** On both sides of each dot. */
  dotSpacing?: number;
  inactiveDotColor?: string;
  inactiveDotOpacity?: number;
  inactiveDotScale?: number;
  /** "default" is below the slides, all else over their lower edge. */
  position?: string;
  positionOffset?: number;
}

interface CarouselPaginationProps {
  pagination?: Pagination;
  /** Of the carousel: the dots stand in the middle of all of it. */
  containerStyle?: ViewStyle;
}

/** A dot for each slide. */
export const CarouselPagination = memo(function CarouselPagination({
  pagination,
  containerStyle,
}: CarouselPaginationProps) {
  const { currentItem, totalItems } = useCarouselContext();
  if (!pagination || totalItems === 0) return null;
  const { dotSize = 8, dotSpacing = 4, position, positionOffset = 0 } = pagination;
  const { dotColor, inactiveDotColor, inactiveDotOpacity = 1, inactiveDotScale = 1 } = pagination;
  const place: ViewStyle = {
    marginTop: position === 'default' ? positionOffset : -dotSize - positionOffset,
    marginLeft: -edgeSpace('Left', containerStyle),
    marginRight: -edgeSpace('Right', containerStyle),
  };
  const dot: ViewStyle = withoutUndefined({
    width: dotSize,
    height: dotSize,
    borderRadius: Math.round(dotSize / 2),
    marginHorizontal: dotSpacing,
    backgroundColor: inactiveDotColor,
    opacity: inactiveDotOpacity,
    transform: [{ scale: inactiveDotScale }],
  });
  return (
    <View style={[styles.row, place]}>
      <PageIndicator
        itemsCount={totalItems}
        currentIndex={currentItem - 1}
        dotStyle={dot}
        dotActiveStyle={withoutUndefined({
          backgroundColor: dotColor,
          opacity: 1,
          transform: [{ scale: 1 }],
        })}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  // Slides that it lies over can still be pressed.
  row: { padding: 10, pointerEvents: 'none' },
});
