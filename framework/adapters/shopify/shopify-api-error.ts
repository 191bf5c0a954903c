/** The shop has answered, but not with what was asked for. `data` tells what it has against it. */
export class ShopifyAPIError extends Error {
  readonly data: unknown;

  constructor(message: string, data?: unknown) {
    super(message);
    this.name = 'ShopifyAPIError';
    this.data = data || false;
  }
}

export default ShopifyAPIError;
