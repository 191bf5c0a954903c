/*
 * Draws one category with its sort orders, filters and products, and loads further pages on
 * request. useLoaded first adds an index for the category, then asks for page 1 once that index is
 * idle. The query reads the chosen order and filters from the listing when it is built, so a
 * further page is asked for with the choices then in force.
 */
import { SelectableRow } from '@framework/commerce-widgets/filters/SelectableRow';
import { Accordion } from '@framework/components/Accordion';
import { Button } from '@framework/components/buttons/Button';
import { Selector } from '@framework/components/selector/Selector';
import { useSearch } from '@framework/domains/search';
import { Products } from './Products';
import { RecordState } from './RecordState';
import { useLoaded } from './use-loaded';

const limit = 24;

/** A category, of which the shopper sees more page by page. Each choice counts at once. */
export function Listing({ categoryId }: { categoryId: string }) {
  const search = useSearch().getSearchInstance();
  const listing = search?.getProductIndex(categoryId);
  const { status, payload } = listing?.productIndex ?? {};
  const query = (page: number) => ({
    pageData: { limit, page },
    sortBy: listing?.selectedSort,
    refinements: listing?.selectedRefinements,
  });
  // Serves both the first load and the retry after a failure. It goes through replace with page 1,
  // whereas the button for more goes through fetch with the page that follows.
  const begin = () => listing?.replace(query(1));
  useLoaded({
    record: listing?.productIndex,
    add: () => search?.addProductIndex(categoryId),
    load: begin,
  });
  // Before the first payload both counts are 0, and 0 < 0 keeps the button for more away. With 24
  // of 60 products here it asks for page ceil(24 / 24) + 1 = 2, with 48 for page 3, and at 60 of
  // 60 it is gone.
  const { products = [], total = 0, refinements = [], sortingOptions = [] } = payload ?? {};
  return (
    <>
      {payload && (
        <Selector
          title="Sort by"
          items={sortingOptions.map(({ id, title }) => ({ value: id, label: title }))}
          selectedValue={listing?.selectedSort}
          onValueChange={(id) => listing?.selectSortOption(id, true)}
        />
      )}
      {refinements.map(({ id, title, values = [] }) => (
        <Accordion key={id} title={title}>
          {values.map(({ value, title: name, isSelected }) => (
            <SelectableRow
              key={value}
              title={name}
              selected={isSelected}
              onPress={() => listing?.toggleRefinement({ [id]: [value] }, !isSelected, true)}
            />
          ))}
        </Accordion>
      ))}
      <RecordState record={listing?.productIndex} isEmpty={products.length === 0} loadAgain={begin} />
      {payload && <Products {...payload} />}
      {products.length < total && (
        <Button
          title="Show more"
          // The next page of a listing that is changing would not fit.
          disabled={status !== 'success'}
          loading={status === 'loading-more'}
          onPress={() => listing?.fetch(query(Math.ceil(products.length / limit) + 1))}
        />
      )}
    </>
  );
}
