/*
 * Presses the triggers on real pages and checks what they set off: the actions dispatched, the
 * registration of a device, and that a trigger with nothing to do is disabled. Actions are read
 * from the list that `openPage` returns, in the order of the presses.
 */
import { type Part, startPages } from '@framework/zones/in-tests';
import { press } from '@platform/in-tests';
import { screen } from '@testing-library/react-native';

const { openPage } = startPages();

const button = (type: string, name: string, props = {}): Part => [
  type,
  { accessibilityRole: 'button', accessibilityLabel: name, ...props },
];

test('a page asks the app, and answers the modal around it', async () => {
  const { actions } = await openPage([
    button('ExternalActionTrigger', 'Ask', { actionName: 'ShowNote', parameters: ['Hello'] }),
    button('ModalResolveTrigger', 'Yes', { payload: '{{ answer }}' }),
    button('ModalResolveTrigger', 'Neither', { payload: null }),
    button('ModalRejectTrigger', 'No'),
  ]);
  for (const name of ['Ask', 'Yes', 'Neither', 'No']) await press(name);
  // A binding that finds no `answer` resolves with `undefined`, while a `null` in the document
  // stays `null`. Neither keeps the button from being pressed.
  expect(actions).toMatchObject([
    { actionKey: 'host:action', payload: { actionName: 'ShowNote', parameters: ['Hello'] } },
    { actionKey: 'modal:resolve', payload: undefined },
    { actionKey: 'modal:resolve', payload: null },
    { actionKey: 'modal:reject' },
  ]);
});

// "letters" is of another type and is passed over; of the two of the type "device" the first in
// the table is taken. The second press finds `isRegistered` set and registers nothing, so a single
// call remains.
test('a device is registered for messages once, by the first service of the kind', async () => {
  const register = jest.fn();
  const service = (name: string, type: string) => {
    // Each service keeps its own flag, as a registration with one says nothing about another.
    let isRegistered = false;
    const implementation = {
      isDeviceRegisteredForPushNotifications: async () => isRegistered,
      registerDeviceForPushNotifications: async () => {
        register(name);
        isRegistered = true;
      },
    };
    return { id: name, name, type, applicableTo: 'messagingDataSource', implementation };
  };
  const dataSources = {
    other: service('other', 'letters'),
    first: service('first', 'device'),
    second: service('second', 'device'),
  };
  await openPage([button('MessagingPermissionsTrigger', 'Remind me', { permissionRequestor: 'device' })], {
    host: { dataSources },
  });
  await press('Remind me');
  await press('Remind me');
  expect(register.mock.calls).toEqual([['first']]);
});

test('what leads nowhere can’t be pressed', async () => {
  // Every object inherits a function called "constructor". The trigger looks up only the modals'
  // own entries, so this name finds none.
  await openPage([
    button('ModalTrigger', 'Open', { modalId: 'constructor' }),
    button('AnchorTrigger', 'Scroll'),
    button('ExternalActionTrigger', 'Ask'),
    button('MessagingPermissionsTrigger', 'Remind me', { permissionRequestor: 'device' }),
  ]);
  for (const one of screen.getAllByRole('button')) expect(one).toBeDisabled();
  // Being disabled must not mean being gone: all four buttons are still on the screen.
  expect(screen.getAllByRole('button')).toHaveLength(4);
});
