/*
 * Runs the list of reviews on a real navigation stack, through its sort sheet and the helpful
 * button. It holds that a vote alone leaves the order as it is, and that applying the sort again
 * takes the vote into account.
 */
import type { Review } from '@framework/commerce/records';
import { press } from '@platform/in-tests';
import * as navigation from '@platform/navigation';
import { act, render, screen } from '@testing-library/react-native';
import { CustomReviews, ReviewType } from './CustomReviews';

const reviews: Review[] = [
  { id: '1', rating: 3, title: 'Too long' },
  { id: '2', rating: 5, title: 'Soft', feedback: { positive: 1 } },
];
navigation.registerComponent('product', () => () => (
  <CustomReviews type={ReviewType.normal} reviews={reviews} />
));

/**
 * Reads the titles in the order in which they are rendered.
 */
const titles = () => screen.getAllByText(/^(Too long|Soft)$/).map(({ props }) => props.children);

test('reviews are in the order that is named above them, and none moves while it is found helpful', async () => {
  await render(<navigation.NavigationRoot />);
  await act(() => navigation.setRoot({ stack: { children: [{ component: { name: 'product' } }] } }));
  expect(titles()).toEqual(['Soft', 'Too long']);

  const sortByHelpful = async () => {
    await press(/^Sort By/);
    await press('Most Helpful');
    await press('Apply');
  };
  await sortByHelpful();
  // Only the review without feedback shows 0, so this vote goes to "Too long".
  await press('Helpful • 0');
  expect(titles()).toEqual(['Soft', 'Too long']);
  await sortByHelpful();
  expect(titles()).toEqual(['Too long', 'Soft']);
});
