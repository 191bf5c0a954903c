import type { TLAppBeta } from '@framework/app-shell';
import { matches } from '@framework/cellary';
import type { CommerceProduct } from '@framework/commerce/records';
import { ProductAddToCart } from '@framework/zones/actions';
import { logError } from '@src/common/log-error';

async function buy({ store }: TLAppBeta, product: CommerceProduct) {
  const { addToCart } = await import('@src/store/cart/thunks');
  if (store) await addToCart(store.dispatch, product.variants?.[0]?.id || product.id, 1, product);
}

/** Puts what the shopper chooses on a screen of the builder into the bag. */
export function sellFromBuilder(app: TLAppBeta): void {
  app.cellary?.registerHandler(matches(ProductAddToCart), ({ payload: { product } }) => {
    buy(app, product).catch(logError);
  });
}
