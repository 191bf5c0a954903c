import { initializeCountry, initializePhone } from './phone';

test.each([
  ['(+64) 0211234567', '(+64)', '0211234567'],
  ['0400123456', '', '0400123456'],
  [' 0400123456', '', '0400123456'],
  ['0400 123 456', '', '0400 123 456'],
  ['(+44) 2079460000', '', '(+44) 2079460000'],
  [undefined, '', ''],
])('the stored phone "%s" has the area code "%s" and the number "%s"', (stored, country, phone) => {
  expect([initializeCountry(stored), initializePhone(stored)]).toEqual([country, phone]);
});
