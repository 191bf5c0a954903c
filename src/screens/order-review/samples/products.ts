/*
 * Sample pictures, products and review counts, made from short lists of values.
 */
import type { CommerceProduct, ReviewStats } from '@framework/commerce/records';
import { assetsImages } from '@src/theme';
import Decimal from 'decimal.js';
import type { ImageSourcePropType } from 'react-native';

export interface MockCarousel {
  id: number;
  image: ImageSourcePropType;
}

export const mockCarousel: MockCarousel[] = [1, 2, 3].map((id) => ({
  id,
  image: assetsImages.imagePlaceholder2,
}));

const colours = ['red', 'blue', 'black', 'green', 'gray'];

/**
 * Blue is the one colour marked as not available. Names may repeat: the first of the new arrivals
 * gets the 5 colours and 5 more grays, 10 in all, so a colour's name can't serve as a unique key.
 */
const newArrival = (names: string[]): CommerceProduct => ({
  id: '',
  title: 'Product Name',
  price: { value: new Decimal(0), currencyCode: 'USD' },
  options: [
    {
      id: 'color',
      name: 'Color',
      values: names.map((name) => ({ name, value: name, swatch: name, available: name !== 'blue' })),
    },
  ],
});

/** Without pictures, so that the app's placeholder shows. The first has more colours than fit. */
export const mockNewArrivals: CommerceProduct[] = [
  newArrival([...colours, ...Array<string>(5).fill('gray')]),
  ...Array.from({ length: 4 }, () => newArrival(colours)),
];

/**
 * These are 31 ratings with an average of about 4.7; a value that nobody gave is listed with 0.
 */
export const mockRatingDistribution: ReviewStats['ratingDistribution'] = [
  { value: 5, count: 25 },
  { value: 4, count: 4 },
  { value: 3, count: 2 },
  { value: 2, count: 0 },
  { value: 1, count: 0 },
];
