import { press } from '@platform/in-tests';
import * as storage from '@platform/storage';
import { render, screen } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { DevMenu } from './DevMenu';

jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }));

const hideDevMenu = jest.fn();
const navigator = { push: jest.fn(async () => {}), dismissModal: jest.fn(async () => {}) };
const open = (appConfig = {}) =>
  render(<DevMenu appConfig={appConfig} navigator={navigator} hideDevMenu={hideDevMenu} />);

beforeEach(() => jest.clearAllMocks());

test('any stored text keeps the last page', async () => {
  await storage.setItem('devKeepPage', 'false');
  await open();
  await press('Keep Last Page [active]');
  expect(await storage.getItem('devKeepPage')).toBeFalsy();
});

test('the configuration of the app adds its releases and its screens', async () => {
  const lab = { name: 'lab', options: { topBar: { title: { text: 'Experiments' } } } };
  const colours = { name: 'colours' };
  const codepush = { ios: { name: 'solvane', deploymentKey: 'staging' } };
  await open({ env: { codepush }, devMenuScreens: [lab, colours] });
  expect(screen.getByText('Codepush')).toBeOnTheScreen();
  await press('Experiments');
  await press('colours');
  expect(navigator.push.mock.calls).toEqual([[{ component: lab }], [{ component: colours }]]);
});

test.each([
  ['restarts the app, which keeps everything', undefined, 1],
  ['does nothing more when the menu stays open', new Error('It has no modal'), 0],
])('the reload button %s', async (_, failure, restarts) => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  if (failure) navigator.dismissModal.mockRejectedValueOnce(failure);
  await storage.setItem('basketId', '7');
  await open();
  await press('Reload Scripts');
  expect(hideDevMenu).toHaveBeenCalledTimes(1);
  expect(reloadAppAsync).toHaveBeenCalledTimes(restarts);
  expect(warn).toHaveBeenCalledTimes(1 - restarts);
  expect(await storage.getItem('basketId')).toBe('7');
});
