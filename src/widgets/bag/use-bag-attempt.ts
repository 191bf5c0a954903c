import { noop } from '@src/common/views';
import { fetchCart } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { showBagFailure } from './show-bag-failure';

/** Gives the function that follows a change of the bag. It tells the shopper of a failure, and its caller of a success. */
export function useBagAttempt() {
  const { dispatch } = useAppStore();
  return (change: Promise<unknown>): Promise<boolean> =>
    change.then(
      () => true,
      async (error) => {
        showBagFailure(error);
        // The shop may have refused it because the bag is no longer what the screen shows.
        await fetchCart(dispatch).catch(noop);
        return false;
      },
    );
}
