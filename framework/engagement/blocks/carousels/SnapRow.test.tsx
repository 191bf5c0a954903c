/*
 * Tests the row through what it shows and where it asks to be scrolled. A counter inside it reads
 * the context, a spy records the calls of `scrollTo`, and fake timers stand in for delays. An
 * asked move sends no scroll report by itself, so the tests send the reports with `scroll`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView, Text } from 'react-native';
import { useCarouselContext } from './carousel-context';
import { SnapRow } from './SnapRow';

const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');

beforeEach(() => {
  jest.useFakeTimers();
  scrollTo.mockReset();
});
afterEach(() => jest.useRealTimers());

function Counter() {
  const { currentItem, totalItems } = useCarouselContext();
  return <Text>{`Slide ${currentItem} of ${totalItems}`}</Text>;
}

/** Four slides, one every 200 points. */
const show = (props?: Partial<ComponentProps<typeof SnapRow>>) =>
  render(
    <SnapRow
      slides={['A', 'B', 'C', 'D'].map((name) => <Text key={name}>{name}</Text>)}
      slideWidth={190}
      gap={10}
      accessibilityLabel="Letters"
      {...props}
    >
      <Counter />
    </SnapRow>,
  );

/**
 * Four slides of 190 and three gaps of 10 make 790. In a window of 300 the row therefore ends at
 * 490.
 */
const scroll = (x: number) =>
  fireEvent.scroll(screen.getByLabelText('Letters'), {
    nativeEvent: { contentOffset: { x }, contentSize: { width: 790 }, layoutMeasurement: { width: 300 } },
  });
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const moves = () => scrollTo.mock.calls.map(([move]) => move);
const shown = () => screen.getByText(/Slide/).children.join('');

// The nearest slide counts: 90 / 200 rounds to 0, 110 / 200 to 1. 490 / 200 would round to the
// third slide, and it is the end of the row that makes it the fourth.
test.each([
  [0, 'Slide 1 of 4'],
  [90, 'Slide 1 of 4'],
  [110, 'Slide 2 of 4'],
  // The end of the row: the last slide can't come any closer.
  [490, 'Slide 4 of 4'],
  [-30, 'Slide 1 of 4'],
])('scrolled to %i it shows %s', async (offset, slide) => {
  await show();
  await scroll(offset);
  expect(shown()).toBe(slide);
});

test('an endless row goes on from the slide when it stands still at a copy', async () => {
  await show({ loop: true });
  // Three copies stand before the first slide, and 3 × 200 = 600.
  expect(moves()).toEqual([{ x: 600, animated: false }]);
  await scroll(1400);
  expect(shown()).toBe('Slide 1 of 4');
  // Shorter than the standstill of 120 milliseconds, so the next report starts the wait anew and
  // no jump happens yet.
  await wait(100);
  await scroll(380);
  expect(shown()).toBe('Slide 4 of 4');
  await wait(100);
  expect(moves()).toHaveLength(1);
  await wait(20);
  // At 380 the row shows the copy just before the first slide. The fourth slide itself is four
  // steps on: 380 + 4 × 200 = 1180, which keeps the 20 points that the row was off.
  expect(moves().slice(1)).toEqual([{ x: 1180, animated: false }]);
});

test('a row that plays moves after its delay and then after each interval, and back from its end', async () => {
  await show({ autoplay: { autoplayDelay: '1.5', autoplayInterval: 3 } });
  await wait(1499);
  expect(moves()).toEqual([]);
  await wait(1);
  expect(moves()).toEqual([{ x: 200, animated: true }]);
  // The row is still gliding, so this report doesn't count as a turn and the interval runs on from
  // the move.
  await scroll(200);
  await wait(2999);
  expect(moves()).toHaveLength(1);
  await wait(1);
  expect(moves()).toHaveLength(2);

  // Whoever turns it themselves has the whole interval to look.
  await wait(2000);
  // The glide is over, so another slide counts as a turn and the interval starts again. From the
  // last slide the next move goes to 0.
  await scroll(490);
  await wait(2999);
  expect(moves()).toHaveLength(2);
  await wait(1);
  expect(moves().slice(2)).toEqual([{ x: 0, animated: true }]);
});
