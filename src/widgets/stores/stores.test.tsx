import { AsyncStorageKeys, getStorageValue } from '@src/common/device-entries';
import { startApp } from '@src/start/in-tests';
import { DeliveryOption } from '@src/store/cart/delivery-option';
import { cartSelectors } from '@src/store/cart/selectors';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

const { sandbox, store, show, press, select } = startApp();

const tank = 'TK201_BLK_S';
const button = (name: string | RegExp) => screen.findByRole('button', { name });

/** A line of the bag with controls for its delivery. */
async function showLine() {
  const { useLineDelivery } = await import('./use-line-delivery');
  const { addToCart } = await import('@src/store/cart/thunks');
  await act(() => addToCart(store().dispatch, tank));
  const line = () => select(cartSelectors.isInCart(tank));
  await show(function Line() {
    const { onChangeStore, onChangeDeliveryOption } = useLineDelivery();
    const deliver = (option: DeliveryOption) => onChangeDeliveryOption(line()?.itemId ?? '', 1, option);
    return (
      <>
        <CTAButton text="Pick up" handleOnPress={() => deliver(DeliveryOption.Store)} />
        <CTAButton text="Send" handleOnPress={() => deliver(DeliveryOption.Home)} />
        <CTAButton text="Change store" handleOnPress={onChangeStore} />
      </>
    );
  });
  return line;
}

test('a line is picked up in the store that the shopper finds by its postal code, or sent after all', async () => {
  const line = await showLine();
  await press('Pick up');
  await userEvent.type(await screen.findByLabelText('City, State or Zip Code'), '78704');
  await press('Search');
  await press(/^Solvane South Congress/);
  await screen.findByRole('button', { name: /^Preferred Solvane South Congress/, selected: true });
  await press('Done');
  await waitFor(() => expect(line()).toMatchObject({ shipmentId: 'store', title: expect.any(String) }));
  expect(await getStorageValue(AsyncStorageKeys.PreferredStore)).toBe('US301');

  await press('Change store');
  await button(/^Preferred Solvane South Congress/);
  await press('Close');
  await press('Send');
  await waitFor(() => expect(line()).toMatchObject({ shipmentId: 'me' }));
});

test('the store chooser looks around the shopper, and is not done with a search that has failed', async () => {
  const log = jest.spyOn(console, 'log').mockReturnValue();
  await showLine();
  await press('Change store');
  await sandbox.fault({ match: 'GET .*/stores', status: 503 });
  await press('Use Current Location');
  await screen.findByText('Something went wrong');
  await button('Search');

  await press('Use Current Location');
  await button('Done');
  expect(log).toHaveBeenCalledTimes(1);
});
