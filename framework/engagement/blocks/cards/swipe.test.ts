/*
 * Puts one finger movement at a time through the three swipe checks and compares the names of
 * those that hold.
 */
import { goesUp, isDrag, isSwipeUp } from './swipe';

// Both limits are tried at their edge: 6 points aside still goes up, 7 no longer does. `opens`
// ignores `dx`, so it holds even 10 points aside.
test.each([
  ['a tap that trembles', 1, -6, []],
  ['a short way up', 6, -7, ['drag', 'up']],
  ['a short way up and aside', 7, -7, ['drag']],
  ['almost far enough', 0, -49, ['drag', 'up']],
  ['far enough', 0, -50, ['drag', 'up', 'opens']],
  ['far enough, and aside', 10, -50, ['drag', 'opens']],
  ['down', 0, 80, ['drag']],
  ['to the next card', -80, -5, ['drag']],
])('a finger that goes %s', (_case, dx, dy, expected) => {
  const drag = { dx, dy };
  const is = { drag: isDrag(drag), up: goesUp(drag), opens: isSwipeUp(drag) };
  expect(Object.entries(is).flatMap(([name, holds]) => (holds ? name : []))).toEqual(expected);
});
