interface CarouselProps {
  /** Of the carousel. */
  width: number;
  itemCount: number;
  itemsPerPage: number | 'auto';
  itemWidth: number;
  peekSize: number;
  centerMode: boolean;
}

/** How the items of a carousel are cut into pages. Widths are in points. */
export interface CarouselPages {
  itemWidth: number;
  itemsPerPage: number;
  pageWidth: number;
  pageCount: number;
  /** Of the carousel. */
  width: number;
}

/** With "auto" a page has as many items as fit, else the items are as wide as their number allows. */
export function cutIntoPages(props: CarouselProps): CarouselPages {
  const { width, itemCount, itemsPerPage: wanted, peekSize, centerMode } = props;
  const isAuto = wanted === 'auto';
  const shown = isAuto ? width / props.itemWidth : Math.max(wanted, 0) || 1;
  const itemWidth = isAuto ? props.itemWidth : (width - peekSize * (centerMode ? 2 : 1)) / shown;
  const itemsPerPage = Math.max(Math.floor(shown), 1);
  return {
    itemWidth,
    itemsPerPage,
    pageWidth: itemWidth * itemsPerPage,
    pageCount: Math.ceil(itemCount / itemsPerPage),
    width,
  };
}

/** The page that a list shows which is scrolled to `offset`. At its end that is the last one, however short. */
export function pageAt(offset: number, contentWidth: number, { pageWidth, pageCount, width }: CarouselPages) {
  const last = pageCount - 1;
  if (Math.round(offset + width) >= Math.round(contentWidth)) return last;
  return Math.min(Math.max(Math.round(offset / pageWidth), 0), last);
}

/** Whether an item is on the page, or so close that the next move may bring it into view. */
export const isNear = (index: number, page: number, { itemWidth, pageWidth, width }: CarouselPages) =>
  Math.abs(index * itemWidth - page * pageWidth) < 2 * width;
