/*
 * Describes several kinds of carousel as records, each rendered in both editions by
 * inBothEditions. The slides, options and dots are shared, so the examples differ mainly in their
 * block type and in what they override. In the ImageCarousel the texts grow with the index, to
 * show slides of unequal height: none for Sunrise, up to 60 characters for Noon and up to 120 for
 * Sunset.
 */
import { type Exhibits, longText, picture } from '@src/screens/gallery/samples';
import { inBothEditions } from './in-both-editions';

/**
 * The text is both caption and link: 'Noon' leads to '/Noon'. It isn't encoded, so it has to be
 * fit for a path.
 */
const slide = (text: string) => ({
  private_type: 'ImageWithOverlay',
  source: { uri: picture },
  useRatio: true,
  ratio: 1.5,
  link: `/${text}`,
  textOverlay: { enabled: true, options: { padding: 10 }, items: [{ private_type: 'Text', text }] },
});
/**
 * Array.map also passes an index and the array, which slide ignores because it takes one
 * parameter. A second parameter added there would receive the index here.
 */
const slides = (...texts: string[]) => texts.map(slide);

/**
 * Passed on as it is by several blocks, so it mustn't be changed in place; the CustomCarousel
 * spreads it to move the dots.
 */
const pagination = {
  dotColor: '#333132',
  inactiveDotColor: '#c8c2bf',
  dotSize: 8,
  dotSpacing: 5,
  position: 'default',
  positionOffset: 0,
};
/**
 * Blocks that need more spread this first. The endless carousel thereby turns 'start' into
 * 'center' and keeps the width of 70.
 */
const options = { itemWidthPercent: 70, itemHorizontalPaddingPercent: 10, activeSlideAlignment: 'start' };
/** Between the margins of the gallery on a phone. */
const parentWidth = 350;

/** Rows whose slides snap into their places. */
export const carouselBlocks: Exhibits = {
  'CustomCarousel block': inBothEditions({
    private_type: 'CustomCarousel',
    items: [slide('Sunrise'), { private_type: 'Text', text: longText }],
    options,
    pagination: { ...pagination, position: 'over', positionOffset: 20 },
    parentWidth,
  }),
  'ImageCarousel block': inBothEditions({
    private_type: 'ImageCarousel',
    items: ['Sunrise', 'Noon', 'Sunset'].map((hour, index) => ({
      source: { uri: picture },
      ratio: 1.5,
      link: `/${hour}`,
      showText: true,
      header: { value: hour },
      text: { value: longText.slice(0, 60 * index) },
    })),
    headerStyle: { fontWeight: 'bold' },
    options: { ...options, backgroundColor: '#f3e6e1', textPadding: { padding: 10 } },
    pageCounter: true,
    parentWidth,
  }),
  'ImageCarouselV2 block': inBothEditions({
    private_type: 'ImageCarouselV2',
    items: slides('Sunrise', 'Noon', 'Sunset'),
    viewMore: { enabled: true, text: 'All hours', link: '/hours' },
    options,
    pagination,
    parentWidth,
  }),
  'endless ImageCarouselV2 block': inBothEditions({
    private_type: 'ImageCarouselV2',
    items: slides('Spring', 'Summer', 'Autumn', 'Winter').map((item) => ({
      ...item,
      textBelowImage: {
        enabled: true,
        items: [{ private_type: 'Text', text: 'A season' }],
        options: { padding: 8, backgroundColor: '#f3e6e1' },
      },
    })),
    loop: true,
    options: {
      ...options,
      activeSlideAlignment: 'center',
      inactiveSlideScale: 0.9,
      inactiveSlideOpacity: 0.6,
    },
    pagination,
    parentWidth,
  }),
  'StackedImageCarousel block': inBothEditions({
    private_type: 'StackedImageCarousel',
    items: slides('1', '2', '3', '4', '5'),
    options,
    pagination,
    parentWidth,
  }),
};
