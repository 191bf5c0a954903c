/*
 * Times how long the normalizers take for a listing page, as a multiple of parsing the same page's
 * JSON. The sandbox server gives the texts once and is closed, so that only work in memory is
 * timed. Both medians come from the same machine and run, which makes their ratio steadier than
 * milliseconds alone.
 */
import { startServer } from '../sandbox/server.ts';
import { resolveLikeBundler } from './resolve-like-bundler.ts';

const ROUNDS = 200;

function median(measure: () => void) {
  const times = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    measure();
    return performance.now() - start;
  });
  // The upper of the two middle times: index 100 of 200. `ROUNDS` has to stay even, since half of
  // an odd number is no index and the result would be 0.
  return times.toSorted((a, b) => a - b)[ROUNDS / 2] ?? 0;
}

async function readListing() {
  const server = await startServer();
  const read = async (path: string) => {
    const response = await fetch(`${server.url}/s/SVAU/dw/shop/v20_4${path}`, {
      headers: { 'x-dw-client-id': 'bench' },
    });
    return response.text();
  };
  const search = await read('/product_search?refine_1=cgid=root&count=24');
  // The search names the products; their details take a second request with all ids in one path.
  const ids = JSON.parse(search).hits.map((hit: { product_id: string }) => hit.product_id);
  const expand = 'availability,promotions,options,images,prices,variations';
  const products = await read(`/products/(${ids.join(',')})?expand=${expand}`);
  server.close();
  return { search, products };
}

/** Compares making the records of a whole listing page with reading the same page's text. */
export async function benchMapping(): Promise<void> {
  // Has to run before the two imports below. They are dynamic because static ones would be loaded
  // first.
  resolveLikeBundler();
  const { DemandwareNormalizer } = await import('../framework/adapters/commerce-cloud/normalizer.ts');
  const { sfNormalizer } = await import('../src/data/shop/mapping.ts');
  const text = await readListing();
  const read = () => ({ search: JSON.parse(text.search), products: JSON.parse(text.products) });
  // Parsed outside the timing, so that `mapping` holds no parsing. Each round maps these same
  // objects.
  const { search, products } = read();
  const reading = median(read);
  const mapping = median(() => {
    DemandwareNormalizer.productIndex(search, {}, 'AUD');
    const records = products.data.map((document: never) => DemandwareNormalizer.product(document, 'AUD'));
    sfNormalizer.products(products, records);
  });
  const milliseconds = (time: number) => `${time.toFixed(2)} ms`;
  console.log(
    `Mapping a listing page takes ${(mapping / reading).toFixed(2)} times what reading it takes ` +
      `(${milliseconds(mapping)} and ${milliseconds(reading)}; at most 1.5 times)`,
  );
}
