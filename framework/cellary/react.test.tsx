/*
 * Draws components on stores and presses texts to see which store an action changes and who hears
 * of it. In the first test an action starts at the store nearest to the pressed text and climbs to
 * the app, while a product whose reducer accepts it keeps the product around it from changing. The
 * second test draws a component that selects one entry of the app state, and checks when its text
 * and its dispatching follow new props. Presses are awaited, so that the drawing has settled
 * before the next look at the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { createActionCreator, matches } from './actions';
import {
  NestedStoreProvider,
  StoreProvider,
  useActionCreator,
  useComponentStore,
  useGlobalActionCreator,
  useGlobalStore,
  useGlobalStoreState,
  useStoreState,
} from './react';
import { combineActionReducers, on } from './reducers';
import { Store } from './store';

const more = createActionCreator({ actionKey: 'more', callback: () => undefined });
const fewer = createActionCreator({ actionKey: 'fewer', callback: () => undefined });
const buy = createActionCreator({ actionKey: 'buy', callback: (product: string) => product });

/** Counts its own quantity, of which one is the least, and tells which actions its handlers have heard. */
function Product({
  name,
  quantity,
  heard,
  children,
}: {
  name: string;
  quantity: number;
  heard: string[];
  children?: ReactNode;
}) {
  const [tag] = useState(() => Symbol('Product'));
  const store = useComponentStore({
    createInitialState: () => quantity,
    onInit: (created) => {
      // A reducer made by `on` also tells that it accepts an action. So `fewer` at a count of 1
      // gives Math.max(1, 0) = 1, which is no change, yet the action counts as taken and leaves
      // the outer product's count alone.
      created.registerReducer(
        combineActionReducers(
          on(matches(more), () => (count) => count + 1),
          on(matches(fewer), () => (count) => Math.max(1, count - 1)),
        ),
      );
      created.registerHandler(({ actionKey }) => heard.push(`${name} ${actionKey}`));
    },
  });
  return (
    <NestedStoreProvider store={store} tag={tag}>
      <Text>{`${name}: ${useStoreState(store)}`}</Text>
      <Triggers name={name} />
      {children}
    </NestedStoreProvider>
  );
}

/**
 * Has to be a component of its own below the provider: the hooks take the nearest store from the
 * context, and called in `Product` itself they would find the store around it.
 */
function Triggers({ name }: { name: string }) {
  const add = useActionCreator(more);
  const remove = useActionCreator(fewer);
  const addToCart = useActionCreator(buy);
  return (
    <>
      <Text onPress={() => add()}>{`more ${name}`}</Text>
      <Text onPress={() => remove()}>{`fewer ${name}`}</Text>
      <Text onPress={() => addToCart(name)}>{`buy ${name}`}</Text>
    </>
  );
}

test('what an inner product takes leaves the outer one alone, and the app hears of everything', async () => {
  const heard: string[] = [];
  const app = new Store<string[]>([]);
  // The app store has no other around it, so it reduces even those actions that a product has
  // already taken.
  app.registerReducer(({ actionKey }) => (keys) => [...keys, actionKey]);
  app.registerHandler(matches(buy), ({ payload }) => heard.push(`app buy ${payload}`));
  await render(
    <StoreProvider store={app}>
      <Product name="suit" quantity={3} heard={heard}>
        <Product name="tie" quantity={1} heard={heard} />
      </Product>
    </StoreProvider>,
  );

  await fireEvent.press(screen.getByText('fewer tie'));
  expect(screen.getByText('tie: 1')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('more tie'));
  expect(screen.getByText('tie: 2')).toBeOnTheScreen();
  expect(screen.getByText('suit: 3')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('more suit'));
  expect(screen.getByText('suit: 4')).toBeOnTheScreen();
  expect(screen.getByText('tie: 2')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('buy tie'));

  expect(app.state).toEqual(['fewer', 'more', 'more', 'buy']);
  // Handlers run from the inside out, whether or not the action was taken. A press in the suit
  // starts at the suit's store, so the tie doesn't hear of it.
  expect(heard).toEqual([
    ...['tie fewer', 'suit fewer'],
    ...['tie more', 'suit more'],
    'suit more',
    ...['tie buy', 'suit buy', 'app buy tie'],
  ]);
});

interface SoldProps {
  product: string;
  creator?: typeof buy;
  onDrawn: () => void;
}

function Sold({ product, creator, onDrawn }: SoldProps) {
  const app = useGlobalStore<Record<string, number>>();
  // The selector closes over `product`, which therefore has to be among the dependencies. Without
  // it the text for the bag would go on showing the number of the hat.
  const sold = useGlobalStoreState(app, (state) => state[product], [product]);
  const order = useGlobalActionCreator(creator);
  // Called while drawing, so that the mock can tell whether the component was drawn again.
  onDrawn();
  return <Text onPress={() => order(product)}>{`${product}: ${sold}`}</Text>;
}

test('a selected part of the app state follows the state and what the selection depends on', async () => {
  const app = new Store<Record<string, number>>({ hat: 1, bag: 5 });
  app.registerReducer(
    on(matches(buy), ({ payload }) => (sold) => ({ ...sold, [payload]: (sold[payload] ?? 0) + 1 })),
  );
  const onDrawn = jest.fn();
  const draw = (product: string, creator?: typeof buy) => (
    <StoreProvider store={app}>
      <Sold product={product} creator={creator} onDrawn={onDrawn} />
    </StoreProvider>
  );

  const { rerender } = await render(draw('hat'));
  // There is no creator yet, so this press dispatches nothing. The hat's count further down
  // confirms it: it gets to 2, not 3.
  await fireEvent.press(screen.getByText('hat: 1'));
  await rerender(draw('bag', buy));
  await fireEvent.press(screen.getByText('bag: 5'));
  expect(screen.getByText('bag: 6')).toBeOnTheScreen();

  // The dispatch below changes only the hat, from 1 to 2. The selected bag is still 6, and an
  // equal value causes no new drawing.
  onDrawn.mockClear();
  await act(() => app.dispatch(buy.create('hat')));
  expect(app.state.hat).toBe(2);
  expect(onDrawn).not.toHaveBeenCalled();
});
