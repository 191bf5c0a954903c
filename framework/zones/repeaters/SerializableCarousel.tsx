import { MultiCarousel, type MultiCarouselProps } from '@framework/components/carousel/MultiCarousel';
import { DEFAULT_KEY_EXTRACTOR } from './key-extractor';
import type { LayoutProps } from './layout-props';
import { Repeated } from './repeats';
import { useItems } from './use-items';

type SerializableCarouselProps = LayoutProps & Omit<MultiCarouselProps<unknown>, keyof LayoutProps>;

/** Page by page. Every property of the kit's carousel may be set. */
export function SerializableCarousel({ data, children, itemsPerPage, ...props }: SerializableCarouselProps) {
  return (
    // One that moves by itself has all of its pages.
    <Repeated times={props.autoplay ? data.length : 1}>
      <MultiCarousel
        {...useItems(children, data)}
        keyExtractor={DEFAULT_KEY_EXTRACTOR}
        itemsPerPage={typeof itemsPerPage === 'number' ? itemsPerPage : undefined}
        {...props}
      />
    </Repeated>
  );
}
