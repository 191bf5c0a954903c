/*
 * Renders a store in each format and checks which buttons stand in which order, which handler each
 * press reaches and where the distance is told. A second table leaves out handlers or the button's
 * title and expects a single warning, with either an empty row or one that lacks its button.
 * Console warnings go to a spy that is emptied before each test, so the calls counted belong to
 * that test.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { LocationItem } from './LocationItem';

type Props = ComponentProps<typeof LocationItem>;

/**
 * Holds everything but the handlers. The hours are the same on all seven days, so the expected
 * text holds on whatever day the tests run.
 */
const store: Props = {
  locationName: 'Harbour Arcade',
  address: { address1: '12 Pitt Street', city: 'Sydney' },
  distance: { value: 2.5, unit: 'km' },
  hours: [0, 1, 2, 3, 4, 5, 6].map((dayOfWeek) => ({ dayOfWeek, open: '9:00 AM', close: '5:30 PM' })),
  phone: '555 0100',
  navIcon: { uri: 'navigate' },
  phoneIcon: { uri: 'phone' },
  buttonTitle: 'Choose',
};
const warn = jest.spyOn(console, 'warn').mockImplementation();
beforeEach(() => warn.mockClear());

/**
 * The link is named after the number and the phone icon after the store, which lets the tables
 * tell them apart.
 */
const link = 'call 555 0100';
const call = 'Call Harbour Arcade';
const navigate = 'Start navigating to Harbour Arcade';
const navigateFar = `${navigate}, 2.5 km`;

// A missing format has to give the same row as "1", because the lookup falls back to it.
test.each<[format: string | undefined, buttons: string[], distances: string[]]>([
  [undefined, [link, navigateFar], ['2.5 km']],
  ['1', [link, navigateFar], ['2.5 km']],
  ['2', [link, navigateFar, 'Choose'], ['2.5 km']],
  ['3', [navigateFar, 'Choose'], ['2.5 km']],
  ['4', [call, 'Choose'], []],
  ['5', [call, navigate], ['2.5 km | Sydney']],
  ['6', [call, navigate, 'Choose'], ['2.5 km | Sydney']],
  ['7', [navigate, call], ['2.5 km | Sydney']],
  ['8', [navigate, call, 'Choose'], ['2.5 km | Sydney']],
  ['9', [navigate, 'Choose'], ['2.5 km | Sydney']],
  ['10', [call, 'Choose'], ['2.5 km | Sydney']],
  ['11', ['Choose', navigateFar, call], ['2.5 km | Sydney', '2.5 km']],
])('the format %j has %j and tells the distance as %j', async (format, buttons, distances) => {
  const onNavButtonPress = jest.fn();
  const onPhoneButtonPress = jest.fn();
  const onButtonPress = jest.fn();
  await render(
    <LocationItem
      {...store}
      format={format}
      onNavButtonPress={onNavButtonPress}
      onPhoneButtonPress={onPhoneButtonPress}
      onButtonPress={onButtonPress}
    />,
  );
  const shown = screen.getAllByRole('button');
  expect(shown.map(({ props }) => props.accessibilityLabel)).toEqual(buttons);
  for (const button of shown) await userEvent.press(button);
  const presses = [onNavButtonPress, onPhoneButtonPress, onButtonPress].map(({ mock }) => mock.calls.length);
  const count = (...names: string[]) => buttons.filter((name) => names.includes(name)).length;
  // The expected presses follow from the labels: format "2" has one button of each kind and gives
  // [1, 1, 1], while "3" has no way to call and gives [1, 0, 1].
  expect(presses).toEqual([count(navigate, navigateFar), count(link, call), count('Choose')]);
  // Looks at texts and not at labels, so format "4" tells no distance and "11" tells it twice, in
  // the details and below the icon.
  expect(screen.queryAllByText(/2\.5 km/).map(({ props }) => props.children)).toEqual(distances);
  expect(screen.getByText('Open 9:00 AM to 5:30 PM')).toBeOnTheScreen();
  expect(warn).not.toHaveBeenCalled();
});

test.each<[format: string, given: Partial<Props>, isEmpty: boolean, warning: string]>([
  ['1', {}, true, 'onPhoneButtonPress is required for this format'],
  ['11', {}, true, 'onButtonPress is required for this format'],
  ['11', { onButtonPress: jest.fn(), buttonTitle: '' }, true, 'buttonTitle is required for this format'],
  ['3', {}, false, 'onButtonPress must be specified to display bottom button'],
  ['3', { onButtonPress: jest.fn(), buttonTitle: '' }, false, 'buttonTitle is required for this format'],
])('the format "%s" with %j alone is empty: %j', async (format, given, isEmpty, warning) => {
  await render(<LocationItem {...store} {...given} format={format} />);
  expect(warn.mock.calls).toEqual([[warning]]);
  expect(screen.queryByText('Harbour Arcade') === null).toBe(isEmpty);
  expect(screen.queryByRole('button', { name: 'Choose' })).toBeNull();
});
