import type {
  CommerceCategory,
  CommerceProduct,
  CommerceRefinement,
  Review,
} from '@framework/commerce/records';
import type { SwatchItem } from '@framework/components/swatches/Swatch';
import Decimal from 'decimal.js';
import type { ReactNode } from 'react';

/** Each component by name, in its main states. */
export type Exhibits = Record<string, Record<string, ReactNode>>;

/** Two points by three, in the colours of the shop: pictures of products are as high. */
export const picture =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAADCAIAAAA2iEnWAAAAIElEQVR4nAEVAOr/APPZz+nPxwDsxLbiuq4A4KiY1p6Qms4N72YqUSoAAAAASUVORK5CYII=';

/** Wider than a phone. */
const logo =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='900' height='120'%3E%3Crect width='900' height='120' fill='%23e9a08e'/%3E%3C/svg%3E";

export const longText = `${'This dress falls softly from a high waist and has pockets in its seams. '.repeat(4)}It is lined.`;

export const colours: SwatchItem[] = [
  { value: 'navy', name: 'Navy', swatch: '#1f2a44' },
  { value: 'rose', name: 'Rose', swatch: '#e9a08e' },
  { value: 'print', name: 'Print', swatch: { uri: picture } },
];

export const sizes: SwatchItem[] = ['6', '8', '10', '12', '14', '16'].map((size) => ({
  value: size,
  name: size,
  available: size !== '8',
}));

const money = (value: number) => ({ value: new Decimal(value), currencyCode: 'AUD' });

export const prices = { full: money(129.95), reduced: money(89.95), shipping: money(10) };

export const products: CommerceProduct[] = ['Linen Midi Dress', 'Wide Leg Pants', 'Cropped Cardigan'].map(
  (title, index) => ({
    id: String(index),
    title,
    brand: 'Solvane',
    images: [{ uri: picture, width: 1000, height: 1500 }],
    price: index === 0 ? prices.reduced : prices.full,
    originalPrice: prices.full,
    promotions: index === 0 ? ['2 for $150'] : [],
    review: { summary: { id: String(index), averageRating: 4.5 - index, reviewCount: 12 } },
  }),
);

export const reviews: Review[] = [
  {
    id: '1',
    rating: 5,
    title: 'My favourite of this summer',
    text: longText,
    created: '2024-01-15T00:00:00Z',
    user: { name: 'Mia', location: 'Perth', isVerifiedBuyer: true },
    isRecommended: true,
    feedback: { positive: 3, total: 4 },
  },
  {
    id: '2',
    rating: 2.5,
    title: 'Too long for me',
    text: 'It looks lovely otherwise.',
    user: { name: 'Zoe' },
    isSyndicated: true,
    syndicationSource: { Name: 'Hem and Seam', LogoImageUrl: logo },
    photos: [{ uri: picture, alt: 'The dress on its hanger' }],
  },
];

export const sortings = [
  { id: 'new', title: 'Newest first' },
  { id: 'price', title: 'Lowest price first' },
  { id: 'rating', title: 'Best rated first' },
];

export const filters: CommerceRefinement[] = [
  { id: 'color', title: 'Colour', values: ['Navy', 'Rose', 'Black'] },
  { id: 'size', title: 'Size', values: ['6', '8', '10'] },
].map((filter) => ({ ...filter, values: filter.values.map((value) => ({ value, title: value })) }));

export const categories: CommerceCategory[] = ['Dresses', 'Tops', 'Shoes'].map((title) => ({
  id: title,
  title,
}));
