import { getGreeting, isBirthday } from './reader';

test.each([
  [0, 'Good Morning'],
  [11, 'Good Morning'],
  [12, 'Good Afternoon'],
  [17, 'Good Afternoon'],
  [18, 'Good Evening'],
])('at %i o’clock the shopper is wished a %s', (hour, greeting) => {
  expect(getGreeting(hour)).toBe(greeting);
});

test.each([
  ['1990-05-17', true],
  ['1990-05-16', false],
  ['1990-06-17', false],
  ['', false],
  [undefined, false],
])('on 17 May, someone born on "%s" has birthday: %s', (birthday, expected) => {
  // Late in the evening, when it is already the next day elsewhere.
  jest.useFakeTimers({ now: new Date(2027, 4, 17, 23, 30) });
  expect(isBirthday(birthday)).toBe(expected);
  jest.useRealTimers();
});
