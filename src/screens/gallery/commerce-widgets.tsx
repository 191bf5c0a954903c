/*
 * Shows the shop's widgets with sample data, without a server behind them. Most are plain elements
 * with fixed props. Widgets whose choice or text is held by their parent get a small component
 * here that keeps it in state: the widget reports a change, the state is set, and the new value
 * comes back as a prop. Each mounted example has its own state, so two of the same kind don't
 * affect each other.
 */
import { Totals } from '@framework/commerce-widgets/bag/Totals';
import { Category } from '@framework/commerce-widgets/category/Category';
import { CategoryBox } from '@framework/commerce-widgets/category/CategoryBox';
import { CategoryLine } from '@framework/commerce-widgets/category/CategoryLine';
import { CategoryListGhost } from '@framework/commerce-widgets/category/CategoryListGhost';
import { FilterList } from '@framework/commerce-widgets/filters/FilterList';
import { FilterListDrilldown } from '@framework/commerce-widgets/filters/FilterListDrilldown';
import { RefineActionBar } from '@framework/commerce-widgets/filters/RefineActionBar';
import { SelectableList } from '@framework/commerce-widgets/filters/SelectableList';
import { SelectableRow } from '@framework/commerce-widgets/filters/SelectableRow';
import { Price } from '@framework/commerce-widgets/products/Price';
import { ProductItem } from '@framework/commerce-widgets/products/ProductItem';
import { ProductMetadata } from '@framework/commerce-widgets/products/ProductMetadata';
import { ReviewIndicator } from '@framework/commerce-widgets/reviews/ReviewIndicator';
import { ReviewsList } from '@framework/commerce-widgets/reviews/ReviewsList';
import { ReviewsSummary } from '@framework/commerce-widgets/reviews/ReviewsSummary';
import { SearchBar } from '@framework/commerce-widgets/search/SearchBar';
import { SearchModal } from '@framework/commerce-widgets/search/SearchModal';
import { builderEdition } from '@framework/components/builder-edition';
import { Button } from '@framework/components/buttons/Button';
import { inEdition } from '@framework/components/edition';
import { pictures } from '@framework/components/pictures';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  categories,
  colours,
  type Exhibits,
  filters,
  picture,
  prices,
  products,
  reviews,
  sortings,
} from './samples';

/**
 * Lists get a fixed height so that they scroll within the page instead of growing with their
 * items. Two tiles of 160 and the gap of 12 take a width of 332.
 */
const styles = StyleSheet.create({
  arrow: { width: 8, height: 14 },
  categoryPicture: { width: 120, height: 90 },
  list: { height: 360 },
  row: { flexDirection: 'row', gap: 12 },
  /** The button floats over the foot of the list. */
  sorting: { height: 240 },
  tile: { width: 160 },
});

/**
 * Stands in for callbacks whose effect doesn't matter here. It ignores its arguments, so it suits
 * callbacks of any signature.
 */
const noAction = () => {};

/**
 * Taken by position, so the order of the samples matters: another product put first would appear
 * in the examples 'of a dress'.
 */
const [dress, pants] = products;

/**
 * Made once, outside of any render. A component type created anew in each render would make React
 * mount it again and lose its state.
 */
const BuilderRefineActionBar = inEdition(builderEdition, RefineActionBar);

/**
 * Answers each request with the same root category, whatever id is asked for. As the function is
 * async, even this fixed data comes after the first render, so the widget passes through its
 * waiting state.
 */
const shop = { fetchCategory: async () => ({ id: 'root', title: 'Shop', categories }) };

/**
 * One flag switches the button, the radio buttons and the height together, so the two examples
 * show two whole ways of choosing.
 */
function Sorting({ applyButton = false }) {
  // The id of the sorting chosen at first. It has to be among the sortings for a row to appear
  // chosen.
  const [selectedId, setSelectedId] = useState('new');
  // Without the button the style is false, which React Native ignores, so the list takes its
  // natural height.
  return (
    <View style={applyButton && styles.sorting}>
      <SelectableList
        items={sortings}
        selectedId={selectedId}
        applyButton={applyButton}
        radioButton={applyButton}
        onChange={({ id }) => setSelectedId(id)}
      />
    </View>
  );
}

/**
 * Takes the list as a prop, so both kinds run with the same filters and the same handling of
 * state. The capital letter is needed for JSX to treat it as a component and not as a tag.
 */
function Filters({ Component }: { Component: typeof FilterListDrilldown | typeof FilterList }) {
  // Maps a filter's key to its chosen values. What onApply hands over replaces the whole map and
  // isn't merged into it, so it has to contain the values that stay.
  const [selection, setSelection] = useState<Record<string, string[]>>({ color: ['Rose'] });
  // The line below the list shows what was applied: { color: ['Rose'], size: ['S', 'M'] } gives
  // 'Rose, S, M'. After a reset, or with nothing but empty arrays, the joined string is empty and
  // 'none' appears.
  return (
    <View style={styles.list}>
      <Component
        items={filters}
        selectedItems={selection}
        onApply={setSelection}
        onReset={() => setSelection({})}
      />
      <Text>{`In force: ${Object.values(selection).flat().join(', ') || 'none'}`}</Text>
    </View>
  );
}

/**
 * The button opens the modal, typing sets the text, and the products found for it go back in as
 * results.
 */
function Search() {
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState('');
  // Serves both a press on a result and closing by hand. Clearing the text as well makes the next
  // search begin without old results.
  const close = () => {
    setOpen(false);
    setText('');
  };
  // Ignores case, so 'DR' finds a title with 'dr' in it. Every title contains the empty string, so
  // with no text this holds all products; that is why results is then undefined. A text that
  // matches nothing gives an empty array instead, which lets the modal tell the two apart. Spaces
  // aren't trimmed and count as text.
  const found = products.filter(({ title }) => title.toLowerCase().includes(text.toLowerCase()));
  return (
    <>
      <Button light title="Search the shop" onPress={() => setOpen(true)} />
      <SearchModal
        visible={isOpen}
        results={text ? found : undefined}
        onInputChange={setText}
        onResultPress={close}
        onClose={close}
        searchBarProps={{ showCancel: true }}
      />
    </>
  );
}

/**
 * The outer key names the component, the inner one the case. The elements are created when the
 * module loads, but their state begins when the gallery mounts them.
 */
export const commerceWidgets: Exhibits = {
  Price: {
    plain: <Price price={prices.full} />,
    reduced: <Price price={prices.reduced} originalPrice={prices.full} />,
  },
  Totals: {
    'of a bag': (
      <Totals
        totals={[
          { keyName: 'Subtotal', value: prices.full },
          { keyName: 'Delivery', value: prices.shipping },
        ]}
      />
    ),
  },
  ReviewIndicator: {
    'three and a half': <ReviewIndicator value={3.5} />,
    'large, with outlines': <ReviewIndicator value={2} itemSize={30} emptyStar />,
  },
  ReviewsSummary: { 'of twelve reviews': <ReviewsSummary value={4.5} count={12} recommend={90} /> },
  ReviewsList: {
    'two reviews, one of them from another site': (
      <ReviewsList
        reviews={reviews}
        reviewItemProps={{ indicateSyndicated: true }}
        onHelpful={noAction}
        onNotHelpful={noAction}
      />
    ),
  },
  ProductItem: {
    'two in a row': (
      <View style={styles.row}>
        <ProductItem {...dress} swatchItems={colours} style={styles.tile} onPress={noAction} />
        <ProductItem
          {...pants}
          buttonText="Add to bag"
          onButtonPress={noAction}
          style={styles.tile}
          onPress={noAction}
        />
      </View>
    ),
    'picture beside the texts': <ProductItem {...dress} orientation="horizontal" onPress={noAction} />,
  },
  ProductMetadata: { 'of a dress': <ProductMetadata {...dress} /> },
  RefineActionBar: {
    "the app's": <RefineActionBar onFilterPress={noAction} onSortPress={noAction} />,
    "the builder's": <BuilderRefineActionBar onFilterPress={noAction} onSortPress={noAction} />,
  },
  SelectableRow: {
    'chosen and not': (
      <>
        <SelectableRow selected title="Click and collect" />
        <SelectableRow title="Home delivery" />
      </>
    ),
  },
  SelectableList: {
    'a choice counts at once': <Sorting />,
    'a choice counts when it is applied': <Sorting applyButton />,
  },
  FilterList: { 'one value chosen': <Filters Component={FilterList} /> },
  FilterListDrilldown: { 'one value chosen': <Filters Component={FilterListDrilldown} /> },
  CategoryBox: {
    'with a picture': (
      <CategoryBox title="Dresses" image={{ uri: picture }} imageStyle={styles.categoryPicture} />
    ),
  },
  CategoryLine: {
    'with an arrow': (
      <CategoryLine title="Dresses" accessorySrc={pictures.arrow} accessoryStyle={styles.arrow} />
    ),
  },
  Category: {
    'as rows': <Category categoryId="root" commerceDataSource={shop} onNavigate={noAction} />,
  },
  CategoryListGhost: { 'three rows': <CategoryListGhost count={3} /> },
  SearchBar: {
    'with a way to cancel': (
      <SearchBar showCancel showSearchIcon searchIcon={pictures.search} placeholder="Search" />
    ),
  },
  SearchModal: { 'over the screen': <Search /> },
};
