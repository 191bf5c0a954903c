/** Lists know their reviews by it. One that its service doesn't number is known by its place on the product's page. */
export const reviewId = (own: string | number | undefined, productId: string, index: number): string =>
  String(own ?? `${productId}-${index}`);
