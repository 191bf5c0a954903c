/*
 * Draws the checkout against a real store, first for an instance that doesn't exist, then for the
 * default one.
 */
import { StoreProvider } from '@framework/cellary';
import { startDomains } from '@framework/domains/in-tests';
import { render, screen } from '@testing-library/react-native';
import { WebViewCheckout } from './WebViewCheckout';

const { openStore } = startDomains();

test('a bag that has no web shop ends in a failure, and the bag of nobody in none', async () => {
  const { store } = await openStore();
  const checkout = (instanceId?: string) => (
    <StoreProvider store={store}>
      <WebViewCheckout instanceId={instanceId} />
    </StoreProvider>
  );
  // No bag is found under this name, so nothing is fetched, the status stays idle and the page
  // goes on loading.
  await render(checkout('nobody'));
  expect(screen.getByText('Loading...')).toBeOnTheScreen();
  await screen.rerender(checkout());
  expect(screen.getByText('Loading...')).toBeOnTheScreen();
  // Now a bag is found, and the effect runs again and fetches it.
  expect(await screen.findByText('Error loading content')).toBeOnTheScreen();
});
