import { Modal } from '@platform/Modal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as navigation from './index';

// Here the test tells when a screen stands.
jest.unmock('react-native-screens');

const Sheet = () => (
  <>
    <Text>Ground</Text>
    <Modal>
      <Text>Sizes</Text>
    </Modal>
  </>
);

test('a layer opens over a modal screen once that one stands', async () => {
  navigation.registerComponent('Home', () => () => null);
  navigation.registerComponent('Sheet', () => Sheet);
  await render(<navigation.NavigationRoot />);
  await act(() => navigation.setRoot({ stack: { children: [{ component: { name: 'Home' } }] } }));
  await act(() => navigation.showModal({ component: { name: 'Sheet' } }));
  const ground = await screen.findByText('Ground');
  expect(screen.queryByText('Sizes')).toBeNull();
  await fireEvent(ground, 'appear');
  expect(screen.getByText('Sizes')).toBeOnTheScreen();
});
