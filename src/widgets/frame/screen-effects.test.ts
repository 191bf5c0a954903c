import { screenAppeared, screenDisappeared } from '@platform/navigation';
import { pressButton } from '@platform/navigation/commands';
import { renderHook } from '@testing-library/react-native';
import { useNavButtonPressedEffect } from './screen-effects';

test('any top-bar button of a screen runs its callback, but not while another screen covers it', async () => {
  const pressed = jest.fn();
  const screen = { componentId: 'help', componentName: 'Help', passProps: {} };
  const press = (componentId: string, buttonId: string) => pressButton({ componentId, buttonId });
  const { unmount } = await renderHook(() => useNavButtonPressedEffect(pressed, ['help']));

  press('help', 'back');
  press('help', 'header-share-btn');
  press('orders', 'back');
  expect(pressed).toHaveBeenCalledTimes(2);

  screenDisappeared.emit(screen);
  screenAppeared.emit({ ...screen, componentId: 'orders' });
  press('help', 'back');
  expect(pressed).toHaveBeenCalledTimes(2);

  screenAppeared.emit(screen);
  press('help', 'back');
  expect(pressed).toHaveBeenCalledTimes(3);

  await unmount();
  expect(press('help', 'back')).toBe(false);
});
