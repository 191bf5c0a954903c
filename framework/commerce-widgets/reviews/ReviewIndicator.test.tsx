/*
 * Checks how a rating is split into full, half and empty stars, and how the edition affects the
 * line height of a star.
 */
import { builderEdition } from '@framework/components/builder-edition';
import { inEdition } from '@framework/components/edition';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { countStars, ReviewIndicator } from './ReviewIndicator';

// The rows stand on both sides of the limits: 3.75 is still a half and 3.8 a full star. A rating
// above the base is capped, and an undefined one has no stars, not even empty ones.
test.each([
  [0, 5, 0, 0, 5],
  [0.2, 5, 0, 0, 5],
  [0.25, 5, 0, 1, 4],
  [3.75, 5, 3, 1, 1],
  [3.8, 5, 4, 0, 1],
  [4.9, 5, 5, 0, 0],
  [7, 5, 5, 0, 0],
  [7.5, 10, 7, 1, 2],
  [undefined, 5, 0, 0, 0],
])('%s of %s is %s full, %s half and %s empty stars', (value, base, full, half, empty) => {
  expect(countStars(value, base)).toEqual({ full, half, empty });
});

test("the app's stars of a given size have a line height, the builder's have none", async () => {
  const star = () => StyleSheet.flatten(screen.getByText('★').props.style);
  // With a base of 1 there is a single star, so the lookup by its glyph is unambiguous.
  await render(<ReviewIndicator value={1} base={1} itemSize={20} />);
  expect(star()).toMatchObject({ minWidth: 20, minHeight: 24, lineHeight: 24 });
  const BuilderIndicator = inEdition(builderEdition, ReviewIndicator);
  await render(<BuilderIndicator value={1} base={1} itemSize={20} />);
  expect(star()).toMatchObject({ minWidth: 20, minHeight: 24 });
  expect(star()).not.toHaveProperty('lineHeight');
});
