/*
 * Renders the line about paying later for several regions and compares what it draws, in order,
 * with the table: the text first, then each logo.
 */
import { makeCurrency } from '@src/common/products';
import { render, screen } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { AfterpayPrice } from './AfterpayPrice';

jest.mock('expo-localization');

const offer = 'or buy now, pay later with';
const exclusion = 'Gift cards are not eligible for';

test.each([
  ['AU', '50', false, [offer, 'Zip', 'Afterpay', 'Klarna']],
  ['US', '50', false, [offer, 'Afterpay', 'Klarna']],
  ['AU', '50', true, [exclusion, 'Afterpay']],
  // Nobody offers it there.
  ['CA', '50', false, []],
  ['AU', undefined, false, []],
])('in %s, for a price of %s, with a gift card: %s', async (regionCode, amount, hasGiftCard, shown) => {
  // The module is mocked, so a full locale comes from the real one, and only its region is
  // changed.
  const [locale] = jest.requireActual<typeof import('expo-localization')>('expo-localization').getLocales();
  jest.mocked(getLocales).mockReturnValue([{ ...locale, regionCode }]);
  await render(<AfterpayPrice price={makeCurrency(amount)} hasGiftCertificateItem={hasGiftCard} />);
  const drawn = screen.container.queryAll(({ type }) => type === 'Text' || type === 'Image');
  // A logo is known by its label, a text by its first child: US at 50 gives the offer, Afterpay,
  // Klarna.
  expect(drawn.map(({ props, children }) => props['aria-label'] ?? children[0])).toEqual(shown);
});
