/*
 * Checks category pages, refinements, keyword search and a few special products by sending
 * requests to one sandbox and reading the JSON answers. Requests go through `ask`, to which `list`
 * adds the query string of a search. The tests only read, so they can share the sandbox and don't
 * depend on their order.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createSandbox } from '../../sandbox.ts';

interface Listing {
  total: number;
  hits?: Array<{ product_id: string; price: number; product_type: { set?: boolean } }>;
  selected_refinements: Record<string, string>;
  refinements: Array<{ attribute_id: string; values?: Array<{ value: string; hit_count: number }> }>;
  next?: string;
}

interface Product {
  price: number;
  prices: Record<string, number>;
  c_price: { type: string };
  inventory: { orderable: boolean; stock_level: number };
  product_promotions?: object[];
  variation_attributes: Array<{ values: Array<{ value: string; orderable: boolean }> }>;
  image_groups: Array<{ images: Array<{ link: string }> }>;
}

const sandbox = createSandbox();

const ask = async <Answer>(path: string): Promise<Answer> => {
  const response = await sandbox.request(`/s/SVAU/dw/shop/v20_4${path}`, {
    headers: { 'x-dw-client-id': 'test' },
  });
  return response.json();
};
/**
 * URLSearchParams encodes the query, so a test can write spaces, `|` and brackets as they are.
 */
const list = (query: string) => ask<Listing>(`/product_search?${new URLSearchParams(query)}`);
/**
 * An answer without `hits` counts as an empty list, so a search that finds nothing needs no case
 * of its own.
 */
const idsOf = ({ hits = [] }: Listing) => hits.map(({ product_id }) => product_id);

test('a category of 54 products fills three pages, each product once', async () => {
  const category = 'refine_1=cgid=clothing-tights_and_leggings&count=24';
  // With 24 to a page, the starts 0, 24 and 48 leave 54 - 48 = 6 products for the last page, which
  // has no `next`.
  const pages = await Promise.all([0, 24, 48].map((start) => list(`${category}&start=${start}`)));
  assert.deepEqual(
    pages.map((page) => [page.total, page.hits?.length, Boolean(page.next)]),
    [
      [54, 24, true],
      [54, 24, true],
      [54, 6, false],
    ],
  );
  assert.equal(new Set(pages.flatMap(idsOf)).size, 54);
  assert.equal(pages[0]?.selected_refinements.cgid, 'clothing-tights_and_leggings');
});

test('refinements narrow each other, and their counts keep the promise', async () => {
  const black = await list('refine_1=cgid=clothing-shorts&refine_2=c_color=Black');
  // `|` joins alternatives within one refinement, so Pink widens the result, whereas a further
  // `refine_n` narrows it.
  const blackOrPink = await list('refine_1=cgid=clothing-shorts&refine_2=c_color=Black|Pink');
  const sizes = black.refinements.find(({ attribute_id }) => attribute_id === 'c_size')?.values ?? [];
  const [size] = sizes;
  const refined = await list(
    `refine_1=cgid=clothing-shorts&refine_2=c_color=Black&refine_3=c_size=${size?.value}`,
  );
  assert.ok(black.total > 0 && blackOrPink.total > black.total);
  // The count shown beside a size under Black has to be the total that comes out once this size is
  // chosen too.
  assert.equal(refined.total, size?.hit_count);
  const cheap = await list(
    'refine_1=cgid=clothing-shorts&refine_2=priceRange=(20..55)&sort=price-high-to-low',
  );
  assert.deepEqual(
    cheap.hits?.map(({ price }) => price),
    [54.99, 54.99, 54.99, 54.99, 54.99, 49.99],
  );
});

// Each keyword stands with ids that must be among its hits; others may be there as well. The
// misspelt 'legings' still has to find the sage pair, and LG401_SGE_M, an id with a size, finds
// the product without one.
for (const [keyword, expected] of Object.entries({
  leggings: ['LG401_BLK'],
  'sage leggings': ['LG401_SGE'],
  'sage legings': ['LG401_SGE'],
  LG401_SGE: ['LG401_SGE'],
  LG401_SGE_M: ['LG401_SGE'],
  'clothing-shorts': ['SH601_BLK'],
  surfboard: [],
})) {
  test(`"${keyword}" finds ${expected.join() || 'nothing'}`, async () => {
    const found = idsOf(await list(`q=${keyword}&count=200`));
    assert.deepEqual(
      expected.filter((id) => found.includes(id)),
      expected,
    );
    // With nothing expected the check above passes whatever was found, so this one makes sure that
    // `surfboard` has no hits.
    assert.equal(found.length > 0, expected.length > 0);
  });
}

test('the special cases of the demo shop are there', async () => {
  const product = (id: string) => ask<Product>(`/products/${id}`);
  const soldOut = ({ variation_attributes }: Product) =>
    variation_attributes
      .at(-1)
      ?.values.filter(({ orderable }) => !orderable)
      .map(({ value }) => value);

  assert.deepEqual(soldOut(await product('SB102_BLK')), ['S']);
  assert.equal((await product('SH605_LIM')).inventory.orderable, false);
  assert.equal((await product('TP303_SKY')).inventory.stock_level, 3);
  assert.equal((await product('LG402_SGE')).product_promotions?.length, 2);
  assert.equal((await product('TK207_ESP')).image_groups[0]?.images[0]?.link, '');
  assert.equal((await product('AC803_TEA')).c_price.type, 'range');
  assert.equal((await product('AC801_BLK_One_Sz')).inventory.orderable, true);
  assert.equal((await product('PHYGC_GLD_50')).price, 50);
  const reduced = await product('LG401_CLY');
  // A missing list price counts as 0, which fails the comparison instead of passing unnoticed.
  assert.ok(reduced.price < (reduced.prices['usd-list-prices'] ?? 0));
  const tops = await list('refine_1=cgid=clothing-tops&count=50');
  assert.equal(tops.hits?.filter(({ product_type }) => product_type.set).length, 1);
  const bench = await list('refine_1=cgid=bench&count=480');
  assert.equal(bench.hits?.length, 480);
});
