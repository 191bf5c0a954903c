/*
 * Adds and loads recently viewed products through the real thunks and storage, and checks the
 * order, the limit and what happens to unusable text. Storage is emptied before each test.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { getItem, setItem } from '@platform/storage';
import { makeCurrency } from '@src/common/products';
import { startStore } from '@src/store/in-tests';
import { addRecentlyViewed, loadRecentlyViewed } from './thunks';

const { dispatch, select } = startStore();

const view = (id: string, details?: Partial<CommerceProduct>) =>
  addRecentlyViewed(dispatch, { id, title: id, ...details });
const viewed = () => select((state) => state.recentlyViewed.list.value);
const ids = () => viewed()?.map(({ id }) => id);

test('the newest ten are kept, each once, also when they are added at the same time', async () => {
  const products = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11'];
  await Promise.all(products.map((id) => view(id)));
  // The eleven have left 11 to 2, since 1 fell out at the limit of ten. Seeing 5 again moves it to
  // the front, and 2 can stay.
  await view('5');
  // Reads the list back, so that the check is about what was stored and not about the answer of
  // the last add.
  await loadRecentlyViewed(dispatch);
  expect(ids()).toEqual(['5', '11', '10', '9', '8', '7', '6', '4', '3', '2']);
});

test('a size takes the place of its colour', async () => {
  await view('TK205_CLY', { productIdColor: 'TK205_CLY' });
  await view('TK205_BLK', { productIdColor: 'TK205_BLK' });
  // Its own id is new, but it shares the colour's page, so the colour's entry goes and the size
  // stands first.
  await view('TK205_CLY_M', { productIdColor: 'TK205_CLY' });
  expect(ids()).toEqual(['TK205_CLY_M', 'TK205_BLK']);
});

test('prices survive the storage', async () => {
  const price = makeCurrency(19.95, 'AUD');
  const max = makeCurrency('100', 'AUD');
  if (!price || !max) throw new Error('No money');
  await view('1', { price, rangePrice: { min: price, max } });
  await loadRecentlyViewed(dispatch);
  const [product] = viewed() ?? [];
  // JSON holds the amounts as text; plus and minus work only because they are made into Decimals
  // again, also inside rangePrice.
  expect(product?.price?.value.plus(0.05).toNumber()).toBe(20);
  expect(product?.rangePrice?.max.value.minus(price.value).toNumber()).toBe(80.05);
});

// The first can't be parsed, the second is no array, and the others hold an entry without an id.
// One such entry discards the whole list.
test.each(['not JSON', '{"id":"1"}', '[null]', '[{}]'])(
  'what is stored as %s counts as nothing',
  async (text) => {
    jest.spyOn(console, 'warn').mockReturnValue();
    await setItem('RECENTLY_VIEWED_ITEMS', text);
    await loadRecentlyViewed(dispatch);
    expect(ids()).toEqual([]);
    await view('1');
    // The next product overwrites the unusable text.
    expect(JSON.parse((await getItem('RECENTLY_VIEWED_ITEMS')) ?? '')).toEqual([{ id: '1', title: '1' }]);
  },
);
