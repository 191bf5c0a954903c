/*
 * Answers a product search given as an address. The query is read into a keyword, refinements and
 * a sorting, `search` returns all hits with the facets, and only then is one page cut out, so the
 * total and the facet counts cover every page.
 */
import type { Listed } from './listing.ts';
import { pricesOf, type Shelf } from './product-document.ts';
import { search, sortings } from './search.ts';
import { sites } from './sites.ts';

const hitDocument = ({ id, name, image, isSet, group, price }: Listed, { site, origin }: Shelf) => ({
  product_id: id,
  product_name: name,
  currency: sites[site].currency,
  price: price(site),
  prices: isSet ? undefined : pricesOf(group.variants, site).prices,
  image: { link: origin + image, dis_base_link: origin + image, alt: name },
  product_type: isSet ? { set: true } : { variation_group: true },
});

/** Refinements come as refine_1, refine_2 and so on, each "attribute=value|value". */
const readRefinements = (query: URLSearchParams) =>
  new Map(
    [...query]
      .filter(([name]) => name.startsWith('refine'))
      .map(([, refinement]) => {
        // Only the first "=" separates: "c_size=S|M" gives c_size with S and M, and later ones are
        // put back into the value.
        const [attribute = '', ...values] = refinement.split('=');
        return [attribute, values.join('=').split('|').filter(Boolean)];
      }),
  );

/** The answer to a product search at the given address. */
export function searchDocument(address: URL, shelf: Shelf) {
  const query = address.searchParams;
  const refinements = readRefinements(query);
  const keyword = query.get('q') ?? '';
  const sort = query.get('sort') ?? sortings[0].id;
  const { hits, facets } = search({ site: shelf.site, keyword, refinements, sort });

  // A count that is missing, zero or no number becomes 25.
  const count = Number(query.get('count')) || 25;
  const start = Number(query.get('start')) || 0;
  const page = hits.slice(start, start + count);
  // Works on a copy of the address, so keyword, refinements and sorting carry over to the
  // neighbouring page. With 60 hits, 25 a page and a start of 25, next starts at 50 and previous
  // at 0.
  const pageFrom = (from: number) => {
    const other = new URL(address);
    other.searchParams.set('start', String(from));
    return other.href;
  };
  return {
    count: page.length,
    start,
    total: hits.length,
    query: keyword,
    hits: page.map((product) => hitDocument(product, shelf)),
    sorting_options: sortings,
    selected_sorting_option: sort,
    refinements: facets.map(({ id, label, values }) => ({
      attribute_id: id,
      label,
      values: values.map(({ value, count: hit_count }) => ({ value, label: value, hit_count })),
    })),
    selected_refinements: Object.fromEntries(
      [...refinements].map(([attribute, values]) => [attribute, values.join('|')]),
    ),
    next: start + count < hits.length ? pageFrom(start + count) : undefined,
    previous: start > 0 ? pageFrom(Math.max(0, start - count)) : undefined,
  };
}
