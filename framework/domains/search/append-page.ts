import type { DomainProductIndex } from './records';

/** Puts the products of the page behind those held. All else is as the page tells it. */
export const appendPage =
  (page: DomainProductIndex) =>
  (held?: DomainProductIndex): DomainProductIndex => ({
    ...page,
    products: [...(held?.products ?? []), ...page.products],
  });
