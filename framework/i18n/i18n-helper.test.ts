import Decimal from 'decimal.js';
import builderI18n, { translationKeys as builderKeys } from './builder';
import TLi18n, { translationKeys } from './index';

const day = new Date(2024, 2, 5);
const twoDigits = { day: '2-digit', month: '2-digit', year: 'numeric' } as const;
const money = (value: string, currencyCode: string) => ({ value: new Decimal(value), currencyCode });

test.each([
  ['en-AU', '$12.50', () => TLi18n.currency(money('12.5', 'AUD'))],
  ['en-NZ', '$12.50', () => TLi18n.currency(money('12.5', 'NZD'))],
  ['en-US', '$1,234.50', () => TLi18n.currency(money('1234.5', 'USD'))],
  ['en-CA', '$12.50', () => TLi18n.currency(money('12.5', 'CAD'))],
  ['en-US', '$12.50', () => TLi18n.currency(money('12.5', 'AUD'))],
  // As a floating-point number, this amount lies just below the half cent.
  ['en-AU', '$1.01', () => TLi18n.currency(money('1.005', 'AUD'))],
  ['en-AU', '$12.50', () => TLi18n.currency('12.5', 'AUD')],
  ['en-AU', '$0.00', () => TLi18n.currency(0, 'AUD')],
  ['en-AU', '$20', () => TLi18n.currency(20, 'AUD', { maximumFractionDigits: 0 })],
  ['en-AU', '4.6', () => TLi18n.number(4.56, { maximumFractionDigits: 1 })],
  ['en-AU', '5', () => TLi18n.number(5, { maximumFractionDigits: 1 })],
  ['en-AU', '05/03/2024', () => TLi18n.date(day, twoDigits)],
  ['en-US', '03/05/2024', () => TLi18n.date(day, twoDigits)],
  ['en-AU', '05/03/2024', () => builderI18n.date(day, twoDigits)],
])('in %s: %s', (locale, text, format) => {
  TLi18n.setLocale(locale);
  expect(format()).toBe(text);
});

test.each([
  ['no number', () => TLi18n.currency('twelve', 'AUD')],
  ['no amount', () => TLi18n.currency('', 'AUD')],
  ['no currency', () => TLi18n.currency(12.5)],
])('money with %s is refused', (_, format) => {
  expect(format).toThrow();
});

test("the builder keeps the framework's texts, whatever the app makes of them", () => {
  const { clearAll } = translationKeys.tessel.filterListDefaults;
  TLi18n.addTranslations({ 'en-NZ': { tessel: { filterListDefaults: { clearAll: 'Start again' } } } });
  TLi18n.setLocale('en-NZ');

  expect(TLi18n.string(clearAll)).toBe('Start again');
  expect(builderI18n.string(clearAll)).toBe('Clear All');
  expect(builderKeys.tessel).not.toHaveProperty('loginForm');
});
