/*
 * Presses the widget's controls as a shopper would and checks what reaches the data source. Most
 * tests use `startShop`, whose single list collects orders, such as '2 black M', as well as the
 * messages of rejected requests. `tank` has options and a gap among its variants, while `bottle`
 * has neither options nor variants. Later tests draw the widget again with other props to see how
 * much of the choice and the quantity survives. Orders arrive asynchronously, hence the `waitFor`
 * around the checks.
 */
import { press } from '@platform/in-tests';
import { render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { AddToCart } from './AddToCart';

type Props = Partial<ComponentProps<typeof AddToCart>>;

const variant = (color: string, size: string) => ({
  id: `${color} ${size}`,
  optionValues: [
    { name: 'color', value: color },
    { name: 'size', value: size },
  ],
});
/**
 * The shown name differs from the id, 'COLOR' from 'color', and the variants refer to their
 * options by the id.
 */
const option = (id: string, ...values: string[]) => ({
  id,
  name: id.toUpperCase(),
  values: values.map((value) => ({ value, name: value })),
});
const options = [option('color', 'black', 'rose'), option('size', 'S', 'M')];
/**
 * There is no rose in S. The cases below need that gap: rose chosen on top of the first variant,
 * black S, matches nothing.
 */
const tank = {
  id: 'tank',
  options,
  variants: [variant('black', 'S'), variant('black', 'M'), variant('rose', 'M')],
};
const bottle = { id: 'bottle' };

/** The shop, and what the owner of the widget hears. */
function startShop() {
  const orders: string[] = [];
  const commerceDataSource = {
    addToCart: async (id: string, quantity?: number) => {
      orders.push(`${quantity} ${id}`);
      return { id: 'bag', items: [] };
    },
  };
  // A rejected request leaves its message in the same list as the orders, so one comparison shows
  // both what was ordered and what was refused.
  const onAddToCart = (request: Promise<unknown>) => {
    request.catch(({ message }) => orders.push(message));
  };
  return { orders, props: { commerceDataSource, onAddToCart } };
}

const refusal = 'Quantity and VariantID must be defined to add to cart';

// Where the named variant is 'gone', nothing is chosen at first. Pressing 'rose' then leaves the
// size open, and the first rose variant, rose M, is ordered. Without that default the widget
// starts from black S, so the same press asks for rose S and is refused.
test.each<[string, Props, presses: string[], ordered: string]>([
  ['the first variant', { product: tank }, [], '1 black S'],
  ['the variant that its page names', { product: tank, defaultVariantId: 'rose M' }, [], '1 rose M'],
  ['what is chosen', { product: tank }, ['M', 'Increase'], '2 black M'],
  ['the first one in a colour alone', { product: tank, defaultVariantId: 'gone' }, ['rose'], '1 rose M'],
  ['a product without variants', { product: bottle }, ['Increase', 'Increase'], '3 bottle'],
  ['nothing for a choice that no variant has', { product: tank }, ['rose'], refusal],
  ['nothing where all variants are gone', { product: { ...tank, variants: [] } }, [], refusal],
  [
    'nothing before a choice, if its variant is gone',
    { product: tank, defaultVariantId: 'gone' },
    [],
    refusal,
  ],
  ['no less than one piece', { product: bottle }, ['Decrease'], refusal],
])('the button orders %s', async (_, given, presses, ordered) => {
  const { orders, props } = startShop();
  // The given props come last, so a case can replace the bottle with a product of its own.
  await render(<AddToCart product={bottle} {...props} {...given} />);
  for (const name of presses) await press(name);
  await press('Add to Cart');
  await waitFor(() => expect(orders).toEqual([ordered]));
});

test('a choice holds until there is another product, which starts anew', async () => {
  const { orders, props } = startShop();
  const onChangeOption = jest.fn();
  const form = (product: Props['product']) => (
    <AddToCart {...props} product={product ?? bottle} onChangeOption={onChangeOption} />
  );
  await render(form(tank));
  await press('M');
  await press('Increase');
  // Only the press on 'M' is reported, together with the variant that it leads to; the change of
  // quantity isn't.
  expect(onChangeOption.mock.calls).toEqual([['size', 'M', tank.variants[1]]]);
  // A new object with the same id is still the same product, so the size M and the quantity 2
  // hold. The bottle has another id and starts again from 1.
  await screen.rerender(form({ ...tank }));
  await press('Add to Cart');
  await screen.rerender(form(bottle));
  await press('Add to Cart');
  await waitFor(() => expect(orders).toEqual(['2 black M', '1 bottle']));
});

test('an owner that follows the choice by its variant leaves the quantity alone', async () => {
  const { orders, props } = startShop();
  // Feeds the chosen variant back in as the default, so `defaultVariantId` changes with the
  // choices. Had that counted as a new start, the quantity of 2 from the first press would be back
  // at 1 in the order.
  const Owner = () => {
    const [variantId, setVariantId] = useState<string>();
    return (
      <AddToCart
        {...props}
        product={tank}
        defaultVariantId={variantId}
        onChangeOption={(_id, _value, chosen) => setVariantId(chosen?.id)}
      />
    );
  };
  await render(<Owner />);
  for (const name of ['Increase', 'M', 'rose', 'Add to Cart']) await press(name);
  await waitFor(() => expect(orders).toEqual(['2 rose M']));
});

test('sizes that share a picture are told by their names', async () => {
  const picture = { swatch: { uri: 'black.jpg' } };
  const sizes = option('size', 'S', 'M');
  // Both sizes get the same swatch, so the picture alone couldn't tell S from M.
  const shared = { ...sizes, values: sizes.values.map((value) => ({ ...value, ...picture })) };
  await render(<AddToCart {...startShop().props} product={{ ...tank, options: [shared] }} />);
  expect(screen.getByText('S')).toBeOnTheScreen();
});

test('a failure that no owner hears of is reported', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const failure = new Error('The shop is closed');
  const shop = { addToCart: () => Promise.reject(failure) };
  // There is no `onAddToCart` here, so nobody outside the widget could handle the rejection. It
  // has to be logged once, with the original error.
  await render(<AddToCart product={bottle} commerceDataSource={shop} />);
  await press('Add to Cart');
  await waitFor(() => expect(log.mock.calls).toEqual([[expect.any(String), failure]]));
});
