import { startApp } from '@src/start/in-tests';
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';

const { sandbox, store, open, press } = startApp();

const addButton = () => screen.findByRole('button', { name: 'Add to Bag' });
const type = async (label: string, text: string) => userEvent.type(await screen.findByLabelText(label), text);
const shows = async (text: string) => expect(await screen.findByText(text)).toBeOnTheScreen();

/** What the shop was asked to put into the bag, or to change there. */
const changes = async () =>
  (await act(sandbox.requests)).filter(({ path }) => /items/.test(path)).map(({ body }) => body);

test('a digital gift card takes its amount, its sender and a message along', async () => {
  await open('/account/gift-card');
  await press('Buy a Gift Card');
  await type('Recipient’s Name', ' ');
  await press('Add to Bag');
  await shows('Please enter a valid email address');
  expect(screen.getAllByText('This field is mandatory')).toHaveLength(2);

  await type('Recipient’s Name', 'Kim');
  await type('Recipient’s Email', 'kim@mail.example');
  await press('Time (Time Zone: US/Pacific)');
  for (const wheel of screen.container.queryAll((element) => element.type === 'RNCPicker')) {
    await fireEvent(wheel, 'change', { nativeEvent: { newValue: '9 AM' } });
  }
  expect(screen.queryByText('This field is mandatory')).toBeNull();
  // Whether the address is right now is for the next submit to tell.
  await shows('Please enter a valid email address');

  await type('From Name (Optional)', 'Ada');
  await type('Personal Message (Optional)', 'Happy birthday');
  await type('Other Amount', '120.75');
  await shows('Denominations: $120.75 USD');
  await press('Add to Bag');
  await shows('ITEM ADDED TO BAG');
  expect((await changes()).at(-1)).toMatchObject({
    c_pid: 'DIGGC_GLD_120',
    amount: 120.75,
    recipient_name: 'Kim',
    recipient_email: 'kim@mail.example',
    sender_name: 'Ada',
    message: 'Happy birthday',
    c_sendDate: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    c_sendTime: '9 AM',
  });
});

test('a physical gift card can have any amount from $20 to $300, and says when it is not in the bag', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  await open('/buyGiftCard', { isPhysicalGiftCard: true });
  await type('Personal Message (Optional)', 'Enjoy');
  await type('Other Amount', '5');
  await press('Add to Bag');
  await shows('Error: Please select a denomination between $20 and $300');
  expect(await changes()).toEqual([]);

  await type('Other Amount', '0');
  await sandbox.fault({ match: 'POST .*/items', status: 400 });
  await press('Add to Bag');
  await shows('Error: Unable to add giftcard');
  expect(screen.queryByText('ITEM ADDED TO BAG')).toBeNull();
  expect(log).toHaveBeenCalledTimes(1);

  await press('Add to Bag');
  await shows('ITEM ADDED TO BAG');
  const card = { quantity: 1, gift_message: 'Enjoy' };
  expect((await changes()).at(-1)).toEqual([{ ...card, product_id: 'PHYGC_GLD_OTHER', c_denomination: 50 }]);
});

test('with four gift cards in the bag the screen sells no more, and forgets nothing meanwhile', async () => {
  const thunks = await import('@src/store/cart/thunks');
  await open('/buyGiftCard');
  await type('Recipient’s Name', 'Kim');
  await act(() => thunks.addToCart(store().dispatch, 'PHYGC_GLD_50', 4));
  await shows('You have reached the maximum amount of gift cards per order (4).');
  expect(await addButton()).toBeDisabled();
  expect(screen.queryByLabelText('Recipient’s Name')).toBeNull();

  await act(() => thunks.removeCartItemWithUpdatedItemId(store().dispatch, 'PHYGC_GLD_50'));
  expect(await screen.findByLabelText('Recipient’s Name')).toHaveDisplayValue('Kim');
  expect(await addButton()).toBeEnabled();
});
