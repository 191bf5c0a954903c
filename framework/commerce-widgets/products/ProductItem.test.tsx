/*
 * Checks a product tile as a shopper meets it: the size of its picture, the source of its rating,
 * the parts a caller draws or hides, and which handler a press reaches. The tests render the whole
 * tile, so they also cover how it hands its props on to its parts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image, Text } from 'react-native';
import { ProductItem, type ProductItemProps } from './ProductItem';

/**
 * Finds the first image by its host type, since the picture has no text or role to look it up by.
 */
const picture = () => screen.container.queryAll(({ type }) => type === 'Image')[0];

test('a picture is as wide as the tile and keeps its proportions, measured only where nobody tells them', async () => {
  // The measured 1000 by 1500 has the same proportions as the 800 by 1200 told below, so both
  // cases expect 2 / 3.
  const getSize = jest.spyOn(Image, 'getSize').mockImplementation((_, success) => success?.(1000, 1500));
  const proportions = { width: '100%', aspectRatio: 2 / 3 };

  // The entry with an empty address is passed over in favour of the second one.
  await render(<ProductItem images={[{ uri: '' }, { uri: 'told.jpg', width: 800, height: 1200 }]} />);
  expect(picture()).toHaveStyle(proportions);
  // Width and height are used for the proportions but aren't handed on in the source.
  expect(picture()).toHaveProp('source', { uri: 'told.jpg' });
  await render(<ProductItem images={[{ uri: 'large.jpg' }]} imageStyle={{ width: 100, height: 100 }} />);
  // Neither tile had to be measured: the first was told its size, and the second has a style of
  // its own.
  expect(getSize).not.toHaveBeenCalled();

  await render(<ProductItem images={[{ uri: 'large.jpg' }]} />);
  expect(picture()).toHaveStyle(proportions);
});

// The counts differ between the sources in a row, so the number in brackets shows which source was
// used.
test.each<[string, ProductItemProps, shown: RegExp | string]>([
  ['the summary', { review: { summary: { averageRating: 3, reviewCount: 7 } }, reviewValue: 5 }, '(7)'],
  [
    'the statistics before the summary',
    { review: { summary: { reviewCount: 7 }, statistics: { averageRating: 4.5, reviewCount: 9 } } },
    '(9)',
  ],
  ['the values told, without a record', { reviewValue: 4, reviewCount: 2 }, '(2)'],
])('the rating is that of %s', async (_, review, count) => {
  await render(<ProductItem {...review} />);
  expect(screen.getByText(count)).toBeOnTheScreen();
});

// An empty summary still counts as a record, so the value of 4 beside it isn't used.
test.each<[string, ProductItemProps]>([
  ['a summary without a rating', { review: { summary: {} }, reviewValue: 4, reviewCount: 2 }],
  ['a rating of zero', { reviewValue: 0, reviewCount: 0 }],
])('%s draws no stars', async (_, review) => {
  await render(<ProductItem {...review} />);
  expect(screen.queryByText(/★/)).not.toBeOnTheScreen();
});

test('parts can be drawn by the caller and left out', async () => {
  const renderTitle = () => <Text>Drawn by the caller</Text>;
  await render(
    <ProductItem title="Dress" brand="solvane" renderTitle={renderTitle} promotions={[]} promos={['Old']} />,
  );
  expect(screen.getByText('SOLVANE')).toBeOnTheScreen();
  expect(screen.getByText('Drawn by the caller')).toBeOnTheScreen();
  // An empty `promotions` is still given, so the older `promos` don't take its place.
  expect(screen.queryByText('Old')).not.toBeOnTheScreen();
  // Hiding a part wins over drawing it, yet the tile keeps the title as its label.
  await render(<ProductItem title="Dress" renderTitle={renderTitle} hideTitle />);
  expect(screen.queryByText('Drawn by the caller')).not.toBeOnTheScreen();
  expect(screen.getByLabelText('Dress')).toBeOnTheScreen();
});

test('a press on the button is not one on the tile', async () => {
  const onPress = jest.fn();
  const onButtonPress = jest.fn();
  await render(
    <ProductItem
      title="Dress"
      onPress={onPress}
      buttonText="Buy"
      onButtonPress={onButtonPress}
      buttonProps={{ buttonText: 'Add to bag' }}
    />,
  );
  // The text in `buttonProps` replaces "Buy", so the button is found by the new name.
  await fireEvent.press(screen.getByRole('button', { name: 'Add to bag' }));
  expect(onButtonPress).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
  // The title has no handler of its own, so the press goes up to the tile.
  await fireEvent.press(screen.getByText('Dress'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
