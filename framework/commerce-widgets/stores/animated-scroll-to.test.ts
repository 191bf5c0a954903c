/*
 * Scrolls a plain object that records its positions, and checks where it ends, that it doesn't
 * turn back and that its snapping is restored.
 */
import { animatedScrollTo } from './animated-scroll-to';

/** A row that can be scrolled as far as `end`, and notes where it has been. */
function newRow(end = 1000) {
  // The start counts as a place, so a single jump leaves two and an animation more.
  const places = [0];
  const style = { scrollSnapType: 'x mandatory' };
  return {
    places,
    style,
    get scrollLeft() {
      return places.at(-1) ?? 0;
    },
    set scrollLeft(left) {
      places.push(Math.min(left, end));
    },
  };
}

test.each([
  ['at once', 0.4, 1000, 300],
  ['little by little', 100, 1000, 300],
  ['no further than the row goes', 100, 120, 120],
])('scrolls %s', async (_, duration, end, reached) => {
  const row = newRow(end);
  // The target rounds to 300, and a duration of 0.4 rounds to 0, which means one step.
  await animatedScrollTo(row, 299.7, duration);
  expect(row.scrollLeft).toBe(reached);
  expect(row.places.length > 2).toBe(duration > 1);
  expect(row.places).toEqual(row.places.toSorted((one, other) => one - other));
  expect(row.style.scrollSnapType).toBe('x mandatory');
});

test('leaves the row to whoever else moves it', async () => {
  const row = newRow();
  const scrolling = animatedScrollTo(row, 300, 1000);
  // The call has already run up to its first wait, so this move falls between two frames.
  row.scrollLeft = 40;
  await scrolling;
  expect(row.scrollLeft).toBe(40);
});

test('refuses to go back in time', async () => {
  await expect(animatedScrollTo(newRow(), 300, -1)).rejects.toThrow('bad duration');
});
