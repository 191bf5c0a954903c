/*
 * Drives the bar by the names of its buttons, through the sheets that it opens with showModal.
 * That is why it is registered as a screen and drawn under a navigation root. Reviews stands in
 * for the owner and keeps the filter, so that what a sheet answers comes back to the bar as its
 * count and pills.
 */
import { press } from '@platform/in-tests';
import * as navigation from '@platform/navigation';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ReviewsRefineActionBar } from './ReviewsRefineActionBar';
import type { ReviewFilterOption } from './review-filters';

const sortItems = [
  { id: 'relevancy', title: 'Most Relevant' },
  { id: 'recent', title: 'Most Recent' },
];
const onSelect = jest.fn();

function Reviews() {
  const [filter, setFilter] = useState<ReviewFilterOption[]>();
  return (
    <ReviewsRefineActionBar
      sortItems={sortItems}
      onSelect={onSelect}
      filterItems={filter}
      onFilter={setFilter}
      onClearFilterPress={() => setFilter([])}
      onRemoveFilterPress={(removed) => setFilter(filter?.filter(({ id }) => id !== removed))}
    />
  );
}
navigation.registerComponent('reviews', () => Reviews);

const has = (name: string | RegExp) => screen.queryByRole('button', { name }) !== null;

beforeEach(async () => {
  await render(<navigation.NavigationRoot />);
  await act(() => navigation.setRoot({ stack: { children: [{ component: { name: 'reviews' } }] } }));
});

test('values are ticked in a menu, count once they are applied, and are taken away by their pills', async () => {
  await press('Filter');
  await press('Rating');
  await press('4 Stars');
  await press('5 Stars');
  await press('Go Back');
  // The menu's name now ends with the labels ticked in it. Pressing it opens the options again,
  // and Apply is there too.
  await press('Rating 4 Stars, 5 Stars');
  await press('Apply: 2 results');
  expect(has('Filter (2)')).toBe(true);
  await press('4 Stars');
  expect(has('Filter (1)')).toBe(true);
  // The pill of the removed value is gone and the other one stays.
  expect([has('4 Stars'), has('5 Stars')]).toEqual([false, true]);
});

test('another order counts once it is applied', async () => {
  const markMostRecent = async () => {
    await press(/^Sort By/);
    await press('Most Recent');
  };
  await markMostRecent();
  // Closing drops the mark, so the order in force is still the first of sortItems.
  await press('Close');
  expect(has('Sort By: Most Relevant')).toBe(true);
  await markMostRecent();
  await press('Apply');
  expect(has('Sort By: Most Recent')).toBe(true);
  // The sheet was opened twice, but only the applied choice was told.
  expect(onSelect.mock.calls).toEqual([[sortItems[1]]]);
});
