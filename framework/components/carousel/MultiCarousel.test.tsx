/*
 * Drives a carousel through made-up layout and scroll events, and watches where it asks its list
 * to go. The page follows only scroll reports, so after a `scrollTo` a test must call `scroll`
 * before the carousel counts as moved. In a width of 400, two cards of 175 fit a page, so five
 * cards make three pages that begin at multiples of 350.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { type CarouselController, MultiCarousel, type MultiCarouselProps } from './MultiCarousel';

const cards = ['One', 'Two', 'Three', 'Four', 'Five'];
/**
 * Replaced whenever the carousel hands over a new one, so calls start from the page drawn last.
 */
let controller: CarouselController | undefined;
const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
const arrow = (name: string) => screen.queryByRole('button', { name });

const carousel = (props?: Partial<MultiCarouselProps<string>>) => (
  <MultiCarousel
    data={cards}
    showArrow
    accessibilityLabel="Cards"
    renderItem={({ item }) => <Text>{item}</Text>}
    renderPageIndicator={(page, count) => <Text>{`Page ${page} with ${count} cards`}</Text>}
    carouselController={(renewed) => {
      controller = renewed;
    }}
    {...props}
  />
);

const measure = (width: number) =>
  fireEvent(screen.getByLabelText('Cards'), 'layout', { nativeEvent: { layout: { width } } });

/** Five cards of 175 in a width of 400. */
async function show(props?: Partial<MultiCarouselProps<string>>) {
  await render(carousel(props));
  await measure(400);
}

/**
 * The default width is that of five cards, 5 × 175. A width of 0 would be ignored by the carousel.
 */
const scroll = (x: number, width = 875) =>
  fireEvent.scroll(screen.getByLabelText('Cards'), {
    nativeEvent: { contentOffset: { x, y: 0 }, contentSize: { width, height: 90 } },
  });

beforeEach(() => {
  jest.useFakeTimers();
  // Some tests count the calls or expect none, so those of the test before must be gone.
  scrollTo.mockReset();
});
afterEach(() => jest.useRealTimers());

test('the page follows the scrolling, and the controller and the arrows move from it', async () => {
  const onSlideChange = jest.fn();
  await show({ onSlideChange });
  expect(arrow('Show previous')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Show next' }));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 350, animated: true });

  // The furthest the list can go: 875 of content less the 400 in view. It counts as the last page,
  // though that one would begin at 700.
  await scroll(475);
  expect(screen.getByText('Page 2 with 5 cards')).toBeOnTheScreen();
  // The press before reported no scrolling, so the change goes from 0 straight to 2.
  expect(onSlideChange.mock.calls).toEqual([[{ currentIndex: 0, nextIndex: 2 }]]);
  expect(arrow('Show next')).toBeNull();
  // From the last page, next leads round to the first.
  await controller?.goToNext({ animated: false });
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: false });
  await controller?.goToPrev();
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 350, animated: true });
});

test('a card is drawn when its page comes near, and stays', async () => {
  const data = Array.from({ length: 40 }, (_, index) => `Card ${index}`);
  await show({ data });
  expect(screen.getByText('Card 3')).toBeOnTheScreen();
  expect(screen.queryByText('Card 20')).toBeNull();
  // 3500 / 350 is page 10, which begins with card 20. Card 10, on page 5, was jumped over and so
  // is never drawn.
  await scroll(3500, 7000);
  expect(screen.getByText('Card 20')).toBeOnTheScreen();
  expect(screen.getByText('Card 3')).toBeOnTheScreen();
  expect(screen.queryByText('Card 10')).toBeNull();
});

test('when cards are taken away, the page comes back into range', async () => {
  await show();
  await scroll(475);
  // Three cards make two pages, so the reported page 2 is cut down to 1.
  await screen.rerender(carousel({ data: cards.slice(0, 3) }));
  expect(screen.getByText('Page 1 with 3 cards')).toBeOnTheScreen();
  expect(arrow('Show next')).toBeNull();
});

test('a carousel that is emptied and filled again begins at its start, where its list is', async () => {
  await show();
  await scroll(475);
  await screen.rerender(carousel({ data: [] }));
  // Without the reset when the list returns, the old page 2 would be in range again and be marked.
  await screen.rerender(carousel());
  expect(screen.getByText('Page 0 with 5 cards')).toBeOnTheScreen();
});

test('when pages get another width, the list moves to where the current one now begins', async () => {
  await show();
  await scroll(350);
  // Only one card fits now, so pages are 175 wide and page 1 begins at 175 instead of 350.
  await measure(300);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 175, animated: false });
});

test('a carousel stays where it is while another screen hides it', async () => {
  await show({ itemsPerPage: 1 });
  await scroll(800);
  // A width of 0 is dropped in favour of the known 400, so the page width never changes and
  // nothing is realigned.
  await measure(0);
  await measure(400);
  expect(scrollTo).not.toHaveBeenCalled();
});

test('moves by itself until an arrow is pressed', async () => {
  await show({ autoplay: true });
  const wait = () => act(() => jest.advanceTimersByTime(5000));
  await wait();
  expect(scrollTo).toHaveBeenCalledTimes(1);
  // The new page renews the controller, and that sets the next timer.
  await scroll(350);
  await wait();
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 700, animated: true });
  await fireEvent.press(screen.getByRole('button', { name: 'Show previous' }));
  await scroll(0);
  await wait();
  // Two moves by the timer and one by the arrow; the last wait adds none.
  expect(scrollTo).toHaveBeenCalledTimes(3);
});

test('the owner is told when another card takes the current place', async () => {
  const itemUpdated = jest.fn();
  await show({ itemUpdated });
  await screen.rerender(carousel({ itemUpdated, data: ['New', ...cards] }));
  // "New" is still in the current place, so this change isn't told. The single card is drawn
  // without a list.
  await screen.rerender(carousel({ itemUpdated, data: ['New'] }));
  expect(itemUpdated.mock.calls).toEqual([['One', 'New', 0, expect.any(Function)]]);
  expect(screen.getByText('New')).toBeOnTheScreen();
});
