/*
 * Checks a button's title and colours through two tables, where each row holds props and what they
 * must lead to.
 */
import { palette } from '@framework/components/theme';
import { render, screen } from '@testing-library/react-native';
import { Button, type ButtonProps } from './Button';

// An index past the end, a null entry, -1 and a missing list all make the lookup nullish, so `??`
// falls back to `title`.
test.each<[ButtonProps, shown: string]>([
  [{ dynamicTitleStates: ['Add', 'Added'], selectedTitleState: 1 }, 'Added'],
  [{ dynamicTitleStates: ['Add'], selectedTitleState: 1 }, 'Buy'],
  [{ dynamicTitleStates: ['Add', null], selectedTitleState: 1 }, 'Buy'],
  [{ dynamicTitleStates: ['Add'], selectedTitleState: -1 }, 'Buy'],
  [{ selectedTitleState: 0 }, 'Buy'],
])('with %j the title is "%s", and its name stays', async (props, shown) => {
  await render(<Button title="Buy" {...props} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  // The accessible name defaults to `title`, not to the state that is shown.
  expect(screen.getByRole('button', { name: 'Buy' })).toBeOnTheScreen();
});

// A filled button takes its title colour from the role's `on` partner, a bare one from the role
// itself.
test.each<[ButtonProps, background: string, title: string, minHeight: number]>([
  [{}, '#227d74', '#ffffff', 38],
  [{ color: 'accent', size: 'large' }, '#dab10e', '#ffffff', 48],
  [{ color: 'unknown' as 'primary' }, '#227d74', '#ffffff', 38],
  [{ color: 'error', light: true, size: 'small' }, 'transparent', '#d0021b', 28],
  [{ link: true, palette: { ...palette, primary: '#000001' } }, 'transparent', '#000001', 38],
])('%j is drawn on %s with %s, at least %i high', async (props, backgroundColor, color, minHeight) => {
  await render(<Button title="Buy" {...props} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor, minHeight });
  expect(screen.getByText('Buy')).toHaveStyle({ color });
});
