/*
 * Checks the limit at its edge, the toggle in both states, and the return to the cut state when
 * the text changes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { MoreText } from './MoreText';

const draw = (text: string) => <MoreText text={text} numberOfCharacters={325} />;
const letters = (letter: string, count: number) => letter.repeat(count);

test('only a text beyond the limit is cut, and another text begins cut again', async () => {
  // A text exactly as long as the limit is shown whole and has no button.
  await render(draw(letters('a', 325)));
  expect(screen.queryByRole('button')).toBeNull();
  await screen.rerender(draw(letters('a', 326)));
  expect(screen.getByText(letters('a', 325))).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Read More' }));
  expect(screen.getByText(letters('a', 326))).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Read Less' })).toBeOnTheScreen();
  // The expanded state belongs to the text of a's, so the b's start cut.
  await screen.rerender(draw(letters('b', 400)));
  expect(screen.getByText(letters('b', 325))).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Read More' })).toBeOnTheScreen();
});
