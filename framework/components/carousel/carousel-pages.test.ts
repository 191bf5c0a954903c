/*
 * Checks the arithmetic of a carousel without drawing one: how widths and counts give pages, and
 * which page a scroll offset stands for.
 */
import { cutIntoPages, pageAt } from './carousel-pages';

const defaults = {
  width: 400,
  itemCount: 5,
  itemsPerPage: 'auto',
  itemWidth: 175,
  peekSize: 0,
  centerMode: false,
} as const;

// A row lists only what differs from the defaults and only the results it checks. The peek is
// taken off before dividing: (400 - 20) / 2 = 190, or (400 - 40) / 2 = 180 when centred.
test.each([
  [{}, { itemWidth: 175, pageWidth: 350, pageCount: 3 }],
  [{ width: 100 }, { itemWidth: 175, pageWidth: 175, pageCount: 5 }],
  [
    { width: 350, itemsPerPage: 1.4 },
    { itemWidth: 250, pageWidth: 250, pageCount: 5 },
  ],
  [
    { itemsPerPage: 2, peekSize: 20 },
    { itemWidth: 190, pageWidth: 380, pageCount: 3 },
  ],
  [
    { itemsPerPage: 2, peekSize: 20, centerMode: true },
    { itemWidth: 180, pageWidth: 360 },
  ],
  [{ itemsPerPage: 0 }, { itemWidth: 400, pageCount: 5 }],
  [{ itemCount: 0 }, { pageCount: 0 }],
])('%j is cut into %j', (props, pages) => {
  const cut = cutIntoPages({ ...defaults, ...props });
  for (const [name, value] of Object.entries(pages)) {
    expect(cut[name as keyof typeof cut]).toBeCloseTo(value);
  }
});

// 400 / 175 leaves two whole items, so a page is 350 wide and turns at its half, 175.
test.each([
  [0, 0],
  [170, 0],
  [180, 1],
  [350, 1],
  // The end of the list, where the third page has only one item.
  [475, 2],
  [-40, 0],
])('scrolled to %i, five items of 175 show page %i', (offset, page) => {
  expect(pageAt(offset, 875, cutIntoPages(defaults))).toBe(page);
});

// The first list scrolls to 480 - 400 = 80 at most. 80 / 320 would round to page 0, so the end has
// to be tested first.
test.each([
  ['with a part of an item beside the page', { itemCount: 3, itemsPerPage: 2.5 }, 480],
  ['with room on both sides', { itemCount: 4, itemsPerPage: 3, peekSize: 20, centerMode: true }, 520],
])('a list %s ends on its last page, though that is never at its edge', (_, props, contentWidth) => {
  const pages = cutIntoPages({ ...defaults, ...props });
  expect(pageAt(contentWidth - defaults.width, contentWidth, pages)).toBe(1);
});
