/*
 * Checks what a price reads like: the order of the two amounts, when the earlier one is left out,
 * and what happens to amounts that are zero, missing or impossible to write. `Totals` is checked
 * along with it for the last case.
 */
import { Totals } from '@framework/commerce-widgets/bag/Totals';
import { render, screen } from '@testing-library/react-native';
import Decimal from 'decimal.js';
import { Price, type PriceProps } from './Price';

const dollars = (value: number) => ({ value: new Decimal(value), currencyCode: 'USD' });
/**
 * The amount is fine but the currency code isn't a valid one, so formatting it throws.
 */
const unwritable = { value: new Decimal(20), currencyCode: 'no currency' };

// Each test gets a fresh mock, which keeps the count of errors in the last test free of calls from
// the others.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test.each<[string, PriceProps, text: string]>([
  [
    'a reduced price, then the one before',
    { price: dollars(15), originalPrice: dollars(20) },
    '$15.00 $20.00',
  ],
  [
    'the one before first, where asked for',
    { price: dollars(15), originalPrice: dollars(20), originalPriceFirst: true },
    '$20.00 $15.00',
  ],
  ['no equal price before', { price: dollars(15), originalPrice: dollars(15) }, '$15.00'],
  ['no lower price before', { price: dollars(15), originalPrice: dollars(10) }, '$15.00'],
])('shows %s', async (_, prices, text) => {
  await render(<Price {...prices} salePriceStyle={{ color: 'red' }} />);
  expect(screen.root).toHaveTextContent(text);
  // The sale style applies only beside a higher earlier price. Where "$15.00" stands alone, no red
  // is expected.
  const color = text === '$15.00' ? undefined : 'red';
  expect(screen.getByText('$15.00')).toHaveStyle({ color });
});

test('a price of nothing is a price, and no price is none', async () => {
  // The amount is a Decimal object, which is truthy even at zero, so "$0.00" is written.
  await render(<Price price={dollars(0)} />);
  expect(screen.root).toHaveTextContent('$0.00');
  await render(<Price originalPrice={dollars(20)} />);
  expect(screen.toJSON()).toBeNull();
});

test('an amount that cannot be written is reported and left out', async () => {
  await render(<Price price={dollars(15)} originalPrice={unwritable} />);
  expect(screen.root).toHaveTextContent('$15.00');
  await render(<Totals totals={[{ keyName: 'Tax', value: unwritable }]} />);
  expect(screen.root).toHaveTextContent('Tax');
  // One report comes from the original price and one from the total.
  expect(console.error).toHaveBeenCalledTimes(2);
});
