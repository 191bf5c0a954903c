import { secureStorage } from './secure-storage';

test('an area lists what it holds under the names that it was given', async () => {
  const shop = secureStorage('Shop');
  await Promise.all([shop.set('e-mail@home', 'a'), shop.set('e-mail_home', 'b'), shop.set('token', 'c')]);
  await shop.set('token', 'd');
  await shop.remove('e-mail_home');
  await secureStorage('Feed').set('token', 'e');

  // Another user of the same area sees the same entries.
  expect(await secureStorage('Shop').entries()).toEqual([
    ['e-mail@home', 'a'],
    ['token', 'd'],
  ]);
  expect(await shop.get('e-mail_home')).toBeUndefined();
});
