import type { Review } from '@framework/commerce/records';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RecommendationDisplayTypes, ReviewItem } from './ReviewItem';
import { ReviewsList } from './ReviewsList';

const { Always, Never, PositiveOnly, NegativeOnly } = RecommendationDisplayTypes;
const yes = 'Yes, I recommend this product.';
const no = 'No, I do not reccommend this product.';

test.each([
  [true, undefined, yes],
  [false, Always, no],
  [null, Always, undefined],
  [true, Never, undefined],
  [true, PositiveOnly, yes],
  [false, PositiveOnly, undefined],
  [true, NegativeOnly, undefined],
  [false, NegativeOnly, no],
])(
  'of a reviewer whose word is %s, with the setting %s, is shown: %s',
  async (isRecommended, showRecommendations, text) => {
    await render(<ReviewItem isRecommended={isRecommended} showRecommendations={showRecommendations} />);
    expect(screen.queryByText(/recc?ommend/)?.props.children).toBe(text);
  },
);

test('a long review that was opened stays open when the reviews are sorted anew', async () => {
  const long: Review = { id: '1', rating: 5, text: 'Soft.'.repeat(66) };
  const short: Review = { id: '2', rating: 1, text: 'Too short.' };
  await render(<ReviewsList reviews={[long, short]} />);
  expect(screen.queryByText(`${long.text}`)).not.toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Read More'));
  await screen.rerender(<ReviewsList reviews={[short, long]} />);
  expect(screen.getByText(`${long.text}`)).toBeOnTheScreen();
});

test('says who wrote a review, and when', async () => {
  const created = '2026-01-15T12:00:00Z';
  const day = new Date(created).toLocaleDateString();
  await render(<ReviewItem user={{ name: 'Ann' }} created={created} />);
  expect(screen.getByText(`By Ann on ${day}`)).toBeOnTheScreen();
  await render(<ReviewItem created={created} />);
  expect(screen.getByText(`on ${day}`)).toBeOnTheScreen();
});
