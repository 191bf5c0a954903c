/*
 * Handles ProductAddToCart actions from the app's cellary by buying one piece through the store.
 * The buying code is loaded on demand, and a failed load or purchase is both logged and shown to
 * the shopper.
 */
import type { TLAppBeta } from '@framework/app-shell';
import { matches } from '@framework/cellary';
import type { CommerceProduct } from '@framework/commerce/records';
import { ProductAddToCart } from '@framework/zones/actions';
import { logError } from '@src/common/log-error';
import { showFailure } from '@src/widgets/sheets/show-failure';

async function buy({ store }: TLAppBeta, product: CommerceProduct) {
  const { buyOne } = await import('./buy-one');
  // Without a store nothing is bought.
  if (store) await buyOne(store.dispatch, product);
}

/** Puts what the shopper chooses on a screen of the builder into the bag. */
export function sellFromBuilder(app: TLAppBeta): void {
  app.cellary?.registerHandler(matches(ProductAddToCart), ({ payload: { product } }) => {
    buy(app, product).catch((error) => {
      logError(error);
      showFailure();
    });
  });
}
