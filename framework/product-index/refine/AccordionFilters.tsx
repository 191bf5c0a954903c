/*
 * Draws the filters of a listing under a header with a title and a way to close. The listing's
 * data says what is offered and chosen, and the shopper's choices go back through the refining
 * object.
 */
import type { CommerceProductIndex } from '@framework/commerce/records';
import { FilterList, type FilterListProps } from '@framework/commerce-widgets/filters/FilterList';
import { useEdition } from '@framework/components/edition';
import { ProductIndexStyles } from '@framework/product-index/ProductIndexStyles';
import { SafeAreaView } from 'react-native-safe-area-context';
import { RefineHeader, type RefineHeaderProps } from './RefineHeader';
import type { Refining } from './use-refining';

export interface AccordionFiltersProps extends RefineHeaderProps {
  /**
   * Only a missing title falls back to the translated one; an empty string is kept and leaves the
   * heading blank.
   */
  filterHeaderTitle?: string;
  /**
   * Spread last over the list, so an `onApply` given here replaces `refining.applyFilter`, along
   * with the closing that it does.
   */
  filterListProps?: Partial<FilterListProps>;
}

/**
 * What the component doesn't take out by name goes on to the header, whose title and `onClose` are
 * set after that spread and so can't be replaced by it.
 */
interface OpenedFiltersProps extends AccordionFiltersProps {
  data: CommerceProductIndex;
  refining: Refining;
}

/** The filters of a listing, each a section that opens. */
export function AccordionFilters({
  data,
  refining,
  filterHeaderTitle,
  filterListProps,
  ...header
}: OpenedFiltersProps) {
  const { i18n, keys } = useEdition();
  return (
    <SafeAreaView style={ProductIndexStyles.modalContainer}>
      <RefineHeader
        {...header}
        title={filterHeaderTitle ?? i18n.string(keys.tessel.productIndex.filterBy)}
        onClose={refining.close}
      />
      <FilterList
        items={data.refinements}
        selectedItems={data.selectedRefinements}
        onApply={refining.applyFilter}
        onReset={refining.resetFilter}
        {...filterListProps}
      />
    </SafeAreaView>
  );
}
