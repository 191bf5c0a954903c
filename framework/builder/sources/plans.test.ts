/*
 * Checks which sources come out of a list of integrations. The types are registered once, when the
 * module loads, and the tests share that registry, so a type that one test adds stays known to the
 * later ones. Plans are mostly compared as short strings of id, type, purpose and name, while the
 * last tests look at a warning and at merged middleware.
 */
import { type Constructor, registerDataSources } from '@framework/commerce';
import { planSources } from './plans';

const hook = () => undefined;
const other = () => undefined;
class Shop {}
const mixin = (Base: Constructor) => class extends Base {};

// Must run before the first planning, which looks types up by name. Shop and reviews are sources
// by themselves; search and groups are mixins and give nothing without a shop.
registerDataSources({
  commerceDataSource: { shop: Shop as never },
  commerceMixin: { search: mixin as never },
  productGroupMixin: { groups: mixin as never },
  reviewDataSource: { reviews: class {} as never },
});

const entry = (id: string, type: string, settings = {}) => ({ id, type, name: type.toUpperCase(), settings });
const shop = entry('1', 'shop');

test.each([
  ['a shop', [shop], ['1 shop commerceDataSource SHOP']],
  ['reviews', [entry('2', 'reviews')], ['2 reviews reviewDataSource REVIEWS']],
  [
    'a search over all shops',
    [entry('3', 'search'), shop, entry('2', 'reviews'), entry('4', 'shop')],
    [
      '1 shop commerceDataSource SHOP',
      '2 reviews reviewDataSource REVIEWS',
      '4 shop commerceDataSource SHOP',
      '1-3 shop-search commerceDataSource SHOP With SEARCH',
      '4-3 shop-search commerceDataSource SHOP With SEARCH',
    ],
  ],
  [
    'groups over one shop',
    [shop, entry('4', 'shop'), entry('5', 'groups', { commerceDataSourceId: 4 })],
    [
      '1 shop commerceDataSource SHOP',
      '4 shop commerceDataSource SHOP',
      '4-5 shop-groups productGroupDataSource SHOP With GROUPS',
    ],
  ],
  [
    'a search over a shop that is gone',
    [shop, entry('3', 'search', { commerceDataSourceId: '9' })],
    ['1 shop commerceDataSource SHOP'],
  ],
])('%s', (_, entries, expected) => {
  // The order counts too: plain sources come first, as they were listed, then the mixed ones. A
  // search listed before its shops still ends up behind them.
  const planned = planSources(entries).map(({ id, type, applicableTo, name }) =>
    [id, type, applicableTo, name].join(' '),
  );
  expect(planned).toEqual(expected);
});

test('a search over a shop is a type of its own, for other integrations', () => {
  // Called for its side effect: it registers shop-search, through which the entry 7 below is found
  // as a source.
  planSources([entry('3', 'search'), shop]);
  expect(planSources([entry('7', 'shop-search')])).toMatchObject([{ applicableTo: 'commerceDataSource' }]);
});

test('a type that the app doesn’t know is told, and missing alone', () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  expect(planSources([entry('6', 'pigeons'), shop])).toHaveLength(1);
  // Comparing the whole list of calls also shows that the shop caused no warning.
  expect(warn.mock.calls).toEqual([['Data Source Type pigeons is unsupported']]);
});

test.each([
  ['for its type', { shop: { fetchCart: hook } }, { own: other, fetchCart: hook }],
  [
    'for itself over that',
    { shop: { fetchCart: hook }, 1: { fetchCart: other } },
    { own: other, fetchCart: other },
  ],
  [
    'made of its settings',
    { shop: { fetchCart: hook }, 1: ({ key }: { key?: unknown }) => ({ key }) },
    { key: 'k' },
  ],
])('a shop has the middleware %s, and so has what is laid over it', (_, table, expected) => {
  const settings = { key: 'k', middleware: { own: other } };
  const plans = planSources([entry('1', 'shop', settings), entry('3', 'search')], table as never);
  // The mixed plan copies the settings of its shop, and the table has nothing for shop-search or
  // 1-3, so both plans carry the same middleware. A function in the table replaces what the
  // settings had instead of merging with it, hence no "own" in the last case.
  expect(plans.map((plan) => plan.settings.middleware)).toEqual([expected, expected]);
});
