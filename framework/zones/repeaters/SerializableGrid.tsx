/*
 * Draws items in a grid, after sorting the children by slot: those without one become the template
 * for each item, while those for the header and footer are drawn once. The number of items
 * multiplies the repeat count that lists in the template see. A child with any other slot name is
 * not drawn.
 */
import { Grid, type GridProps } from '@framework/components/scrolling/Grid';
import { getChildrenWithSlot } from '@framework/zones/slots';
import { type ReactNode, use, useMemo } from 'react';
import type { LayoutProps } from './layout-props';
import { Repeated, RepeatsContext } from './repeats';
import { type FeaturedWidthOptions, useFeaturedWidth } from './use-featured-width';
import { useItems } from './use-items';

type SerializableGridProps = LayoutProps &
  FeaturedWidthOptions &
  Omit<GridProps<unknown>, keyof LayoutProps | 'renderItem'>;

function useSlots(children: ReactNode) {
  // Read outside the grid's own `Repeated`, so header and footer get the count without the items.
  // In a grid of 5,000 items that stands alone, a list in the header still sees 1 and isn't cut to
  // two items.
  const repeats = use(RepeatsContext);
  return useMemo(() => {
    // Drawn once, whatever the number of items.
    const drawSlot = (slot: string) => (
      <RepeatsContext value={repeats}>{getChildrenWithSlot(children, slot)}</RepeatsContext>
    );
    return {
      template: getChildrenWithSlot(children),
      ListHeaderComponent: drawSlot('header'),
      ListFooterComponent: drawSlot('footer'),
    };
  }, [children, repeats]);
}

/** In rows and columns, with what the document places above and below. Every property of the kit's grid may be set. */
export function SerializableGrid({
  data,
  children,
  style,
  columnWidthTable,
  featureItemsWidth,
  featuredItemsKey,
  scrollEnabled,
  initialNumToRender,
  windowSize,
  ...props
}: SerializableGridProps) {
  const { template, ...slots } = useSlots(children);
  const items = useItems(template, data);
  const widths = useFeaturedWidth(items.data, { columnWidthTable, featureItemsWidth, featuredItemsKey });
  // A zero for `initialNumToRender` or `windowSize` is left out instead of passed on, as a list
  // told to draw nothing could stay empty.
  const listViewProps = useMemo(
    () => ({
      // The page around it scrolls.
      scrollEnabled: scrollEnabled || false,
      ...(initialNumToRender && { initialNumToRender }),
      ...(windowSize && { windowSize }),
    }),
    [scrollEnabled, initialNumToRender, windowSize],
  );
  return (
    <Repeated times={data.length}>
      <Grid
        {...items}
        {...slots}
        columnWidthTable={widths}
        gridContainerStyle={style}
        listViewProps={listViewProps}
        {...props}
      />
    </Repeated>
  );
}
