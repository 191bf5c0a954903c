/*
 * Holds the settings of two stores, from which their listing and product pages are built.
 */
import { field, piped } from './expressions.ts';
import type { Store } from './store-pages.ts';

export const shopify: Store = {
  path: '/adapters/shopify',
  source: '4',
  name: 'Our American store',
  headline: 'From our American store',
  text: 'It stands on another platform. Its shelves are the same.',
  key: 'handle',
  // Where the colours of a product differ in price, this shop tells none.
  price: piped(field('price'), ['currency'], ['onError', 'In several prices']),
  options: ['Color', 'Size'],
  limit: 8,
  hasPages: true,
};

/**
 * It names no price, so its tiles fall back to the price field as currency. Without pages, its
 * listing gets neither a sort button nor the buttons that turn the page.
 */
export const commercetools: Store = {
  path: '/adapters/commercetools',
  source: '5',
  name: 'Our American warehouse',
  headline: 'Straight from our warehouse',
  text: 'It has a platform of its own, and sends the same clothes at the same prices.',
  key: 'id',
  options: ['color', 'size'],
  limit: 24,
  hasPages: false,
};
