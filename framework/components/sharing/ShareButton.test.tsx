import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Share } from 'react-native';
import { ShareButton } from './ShareButton';

test.each([
  ['Share is not supported in this browser', [['Message sharing is not supported by your browser.']]],
  ['The link could not be copied', [['Unable to copy the URL to the clipboard']]],
  ['The sheet was refused', []],
])('when sharing fails with "%s" the shopper reads %j', async (failure, alerts) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const sheet = jest.spyOn(Share, 'share').mockRejectedValue(new Error(failure));
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  await render(<ShareButton content={{ message: 'Look!' }} options={{ subject: 'A dress' }} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Click To Share' }));
  expect(sheet).toHaveBeenCalledWith(expect.anything(), { subject: 'A dress' });
  expect(alert.mock.calls.map(([title]) => [title])).toEqual(alerts);
});
