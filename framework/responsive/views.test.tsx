/*
 * Draws a text under breakpoints of 0, 600 and 900 points in a window of 750, and compares the
 * margin that wins. The md style is therefore in force and the lg style is not.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { BreakpointProvider, maxWidth, minWidth, ResponsiveText, withMediaQuery } from '.';

/**
 * Wrapped two times, the outer layer hands the inner one a finished style only, so the result must
 * be the same.
 */
const Twice = withMediaQuery(ResponsiveText);

// The window of the tests is 750 points wide.
test.each([
  ['styles from the width of their layout up', { mdStyle: { margin: 2 }, lgStyle: { margin: 3 } }, 2],
  ['nothing of a wider layout', { lgStyle: { margin: 3 } }, 1],
  [
    'styles of their own widths over those',
    { mdStyle: { margin: 2 }, breakpoints: maxWidth(750, { margin: 4 }) },
    4,
  ],
  ['only those that match', { breakpoints: [minWidth(751, { margin: 5 }), minWidth(750, { margin: 6 })] }, 6],
])('a responsive view takes %s', async (_, styles, margin) => {
  expect(Dimensions.get('window').width).toBe(750);
  for (const Styled of [ResponsiveText, Twice]) {
    await render(
      <BreakpointProvider xs={0} md={600} lg={900}>
        <Styled style={{ margin: 1 }} {...styles}>
          text
        </Styled>
      </BreakpointProvider>,
    );
    // In a flattened list the later style wins, so this also checks the order.
    expect(StyleSheet.flatten(screen.getByText('text').props.style).margin).toBe(margin);
  }
});
