/*
 * Checks the arithmetic of the zoom without drawing: where the strip is laid, how far it follows a
 * finger, and what letting go leads to. The rows sit on and just beyond the limits.
 */
import { afterDrag, placeOver, restingPlace, sidewaysPull } from './zoom-moves';

const phone = { width: 390, height: 844 };

test('the strip lays its picture exactly over the one in the carousel', () => {
  const frame = { x: 20, y: 300, width: 195, height: 195 };
  // The scale is 195 / 390 = 0.5, which puts the strip at x = 20 - 788 * 0.5 = -374 and y = 300 +
  // (195 - 422) / 2 = 186.5.
  const { x, y, scale } = placeOver(frame, 2, phone, 4);
  // Two pictures and two gaps lie before it, and it is in the middle of a place as high as the window.
  const left = -restingPlace(2, phone, 4).x;
  const top = (phone.height - phone.width) / 2;
  expect({ x: x + left * scale, y: y + top * scale, width: phone.width * scale }).toEqual({
    x: 20,
    y: 300,
    width: 195,
  });
});

// A pull towards a missing neighbour counts a third. A lone picture is at both ends, so it resists
// either way.
test.each([
  [60, 0, 3, 20],
  [-60, 0, 3, -60],
  [60, 1, 3, 60],
  [-60, 2, 3, -20],
  [60, 0, 1, 20],
  [-60, 0, 1, -20],
])('a pull of %j on picture %j of %j moves it by %j', (offset, index, count, pull) => {
  expect(sidewaysPull(offset, index, count)).toBe(pull);
});

const still = { dx: 0, dy: 0, vx: 0, vy: 0 };

// Exactly 80 points or a speed of 0.5 isn't enough. In the second row the long way to the right
// wins over the quick flick back, because it is looked at first.
test.each([
  [{ dx: 80, vx: 0.5 }, 'stay'],
  [{ dx: 81, vx: -2 }, 'previous'],
  [{ dx: 5, vx: 0.6 }, 'previous'],
  [{ dx: -80, vx: -0.5 }, 'stay'],
  [{ dx: -81 }, 'next'],
  [{ dx: -5, vx: -0.6 }, 'next'],
])('let go sideways after %j, it goes to: %s', (drag, outcome) => {
  expect(afterDrag({ ...still, ...drag }, true)).toBe(outcome);
});

test.each([
  [{ dy: 100, vy: 0.5 }, 'stay'],
  [{ dy: 101 }, 'close'],
  [{ dy: -101 }, 'close'],
  [{ dy: 20, vy: 0.6 }, 'close'],
  // Quick but short, and upwards.
  [{ dy: -20, vy: -2 }, 'stay'],
])('let go up or down after %j, it does: %s', (drag, outcome) => {
  expect(afterDrag({ ...still, ...drag }, false)).toBe(outcome);
});
