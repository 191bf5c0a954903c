/*
 * Replaces the system's dialog with a mock and reads the arguments that Alert passes to it, since
 * no dialog can be pressed here.
 */
import { Alert as SystemAlert } from 'react-native';
import { Alert } from './Alert';

const dialog = jest.spyOn(SystemAlert, 'alert').mockImplementation();

test('the button that cancels comes first', () => {
  const onCancel = jest.fn();
  Alert.alert({ title: 'Empty the bag?', showCancelButton: true, confirmButtonText: 'Yes', onCancel });
  // The text in the middle is skipped. Without a call the list is empty and the checks below fail.
  const [title, , buttons = []] = dialog.mock.lastCall ?? [];
  expect(title).toBe('Empty the bag?');
  expect(buttons.map(({ text, style }) => [text, style])).toEqual([
    ['Cancel', 'cancel'],
    ['Yes', undefined],
  ]);
  buttons[0]?.onPress?.();
  expect(onCancel).toHaveBeenCalledTimes(1);
});
