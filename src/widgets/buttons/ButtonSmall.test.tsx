import { render, screen, userEvent } from '@testing-library/react-native';
import { ButtonSmall } from './ButtonSmall';

test('no press counts while the first is being answered', async () => {
  const remove = jest.fn();
  await render(<ButtonSmall text="Delete Address" onPress={remove} />);
  const press = () => userEvent.press(screen.getByRole('button', { name: 'Delete Address' }));
  await press();
  await screen.rerender(<ButtonSmall text="Delete Address" onPress={remove} loading />);
  await press();
  expect(remove).toHaveBeenCalledTimes(1);
});
