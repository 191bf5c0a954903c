/*
 * Renders the tab parts together and follows the widths and the shift through a layout event and
 * presses. Nothing is measured in these tests, so the width stays 0 until the event is sent by
 * hand.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { TabContainer } from './TabContainer';
import { TabTrigger } from './TabTrigger';
import { TabView } from './TabView';
import { TabZone } from './TabZone';

test('a press shows a tab by shifting all of them', async () => {
  await render(
    <TabZone numberOfTabs={3}>
      <TabTrigger tabID={3}>
        <Text>third</Text>
      </TabTrigger>
      <TabTrigger>
        <Text>none</Text>
      </TabTrigger>
      <TabContainer testID="window">
        <TabView testID="tab" style={{ width: 9, margin: 9 }} />
      </TabContainer>
    </TabZone>,
  );
  const tab = () => StyleSheet.flatten(screen.getByTestId('tab').props.style);
  const strip = () => StyleSheet.flatten(screen.getByTestId('tab').parent?.props.style);
  // The width and margin of 9 set above are gone, as the view's own style replaces them.
  expect(tab()).toEqual({ width: 0 });
  await fireEvent(screen.getByTestId('window'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  expect(tab()).toEqual({ width: 300 });
  // Three tabs of 300 make a strip of 900, and the first one needs no shift.
  expect(strip()).toMatchObject({ width: 900, right: 0 });
  await userEvent.press(screen.getByText('third'));
  // Two widths to the left of the third tab: (3 - 1) * 300.
  expect(strip()).toMatchObject({ right: 600 });
  await userEvent.press(screen.getByText('none'));
  expect(strip()).toMatchObject({ right: 0 });
});

// The default context stays at tab 1 and ignores the press, so a trigger for tab 2 is never
// selected.
test('outside a zone a trigger does nothing', async () => {
  await render(
    <TabTrigger tabID={2}>
      <Text>second</Text>
    </TabTrigger>,
  );
  await userEvent.press(screen.getByText('second'));
  expect(screen.getByRole('button')).not.toBeSelected();
});
