import { noop } from '@src/common/views';
import { fetchCart } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { showFailure } from '@src/widgets/sheets/show-failure';

/** Gives the function that follows a change of the bag. It tells the shopper of a failure, and its caller of a success. */
export function useBagAttempt() {
  const { dispatch } = useAppStore();
  return (change: Promise<unknown>): Promise<boolean> =>
    change.then(
      () => true,
      async () => {
        showFailure();
        // The shop may have refused it because the bag is no longer what the screen shows.
        await fetchCart(dispatch).catch(noop);
        return false;
      },
    );
}
