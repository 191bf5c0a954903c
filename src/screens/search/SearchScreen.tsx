/*
 * Draws the search bar and below it the view that its owner has chosen. It keeps no text itself:
 * what is typed leaves through onInputChange and comes back as inputValue. A recent search and a
 * sent text both pass through press, which writes the history, brings the bar in line and hands
 * the entry on. Products and related categories do not take that path; they open by themselves and
 * close the search.
 */
import { RecentSearches } from '@framework/commerce-widgets/search/RecentSearches';
import type { SearchBarHandle } from '@framework/commerce-widgets/search/SearchBar';
import type { SearchHistoryEntry } from '@framework/commerce-widgets/search/search-history';
import { useSearchHistory } from '@framework/commerce-widgets/search/use-search-history';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fontSize, fonts, navIcons, palette, textStyles } from '@src/theme';
import { SearchBar } from '@src/widgets/SearchBar';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { SearchView } from './choose-view';
import { ProductSuggestionsCarousel } from './ProductSuggestionsCarousel';
import { RelatedCategories } from './RelatedCategories';
import type { RelatedCategoryItem, SearchSuggestionItem } from './suggestions';

interface SearchScreenProps {
  inputValue: string;
  /** What stands below the search bar. */
  view: SearchView;
  /**
   * Brands and categories may be among them; only items with a productId become tiles.
   */
  results?: readonly SearchSuggestionItem[];
  relatedCategories?: readonly RelatedCategoryItem[];
  /**
   * Called while typing, and also with the title of a pressed entry when the bar shows another
   * text.
   */
  onInputChange: (text: string) => void;
  /** Something was pressed to be searched for, or typed and sent. */
  onResultPress: (entry: SearchHistoryEntry) => void;
  /**
   * Called by the arrow on the left, and also when a product or a related category is pressed.
   */
  onClose: () => void;
  /**
   * Called only in the results view, above the products. It may give null.
   */
  renderDidYouMean: () => ReactNode;
  /** Stands below the recent searches and below the results. */
  renderIdleState: () => ReactNode;
  /**
   * Takes the place of the ScrollView below, because NoResults brings one of its own and would
   * otherwise scroll inside another.
   */
  renderNoResults: () => ReactNode;
}

/** The search bar, and below it what was searched for before, what is found, or that nothing is. */
export function SearchScreen({
  inputValue,
  view,
  results = [],
  relatedCategories = [],
  onInputChange,
  onResultPress,
  onClose,
  renderDidYouMean,
  renderIdleState,
  renderNoResults,
}: SearchScreenProps) {
  const { history, addToHistory, clearHistory } = useSearchHistory({ skipUntitled: true });
  const bar = useRef<SearchBarHandle>(null);
  // Puts the cursor into the bar once, after the first render. The empty list of dependencies
  // keeps later renders from taking the focus again.
  useEffect(() => bar.current?.focusInput(), []);

  const press = (entry: SearchHistoryEntry) => {
    // The entry is kept before the search has an outcome, so the history also holds searches that
    // find nothing.
    addToHistory(entry);
    // If "tank " is sent with a blank at its end, the title "tank" differs from it and the bar
    // loses the blank. An equal text is not sent out again.
    if (entry.title !== inputValue) onInputChange(entry.title ?? '');
    // Has to follow the change of text, which in Search clears the outcome of the search before.
    // The new search then sets its own.
    onResultPress(entry);
  };
  // Serves the keyboard and the tile for all products alike, so that tile searches for the text in
  // the bar.
  const submit = () => {
    // Keyboards add a blank after a word that they complete.
    const query = inputValue.trim();
    // A text of blanks alone trims to nothing, and then neither the history nor the owner hears of
    // it.
    if (query) press({ title: query, query });
  };

  // The bar shows a text of blanks alone as empty, so its placeholder stays visible. Any other
  // text keeps its blanks: "halo " must not lose its last one, or no second word could be typed.
  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.bar}>
        <SearchBar
          ref={bar}
          value={inputValue.trim() && inputValue}
          placeholder={TLi18n.string(keys.search.imLookingFor)}
          inputProps={{ autoCorrect: false, autoCapitalize: 'none' }}
          clearButtonMode="while-editing"
          clearIcon={assetsImages.close}
          clearIconWrapper={styles.clearField}
          shouldClearOnSubmit={false}
          showSearchIcon
          searchIcon={navIcons.search}
          showCancel="left"
          cancelButtonAlwaysVisible
          cancelButtonWidth={44}
          cancelImage={assetsImages.arrowLeft}
          cancelImageStyle={styles.back}
          inputTextStyle={styles.input}
          onChange={onInputChange}
          onSubmit={submit}
          onCancel={onClose}
        />
      </View>
      {view === 'no-results' ? (
        renderNoResults()
      ) : (
        <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
          {view === 'idle' ? (
            <RecentSearches
              items={history}
              inputValue={inputValue}
              recentTitle={TLi18n.string(keys.tessel.search.recentSearches)}
              onPress={press}
              onClear={clearHistory}
              itemStyle={styles.recentRow}
              itemTextStyle={styles.recentText}
              highlightStyle={styles.typed}
              recentTitleWrap={styles.recentHead}
              recentTitleStyle={styles.recentTitle}
              clearButtonWrap={styles.clear}
              clearButtonStyle={styles.clearText}
            />
          ) : (
            <>
              {renderDidYouMean()}
              <ProductSuggestionsCarousel
                products={results.filter(({ productId }) => productId)}
                onClose={onClose}
                viewAll={submit}
              />
              {relatedCategories.length > 0 && (
                <RelatedCategories menuItems={relatedCategories} onPress={onClose} />
              )}
            </>
          )}
          {renderIdleState()}
        </ScrollView>
      )}
    </SafeAreaView>
  );
}

/**
 * The input keeps 44 free on its right, as wide as clearField, so that long text does not run
 * under the clear button. In typed the bold look comes from the font family, and the weight stays
 * normal.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  bar: {
    paddingVertical: 10,
    paddingRight: 20,
    paddingLeft: 8,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  back: { width: 20, height: 20 },
  input: { ...textStyles.common, paddingRight: 44, fontSize: 16 },
  clearField: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  recentHead: { alignItems: 'center', paddingTop: 20, paddingHorizontal: 20, borderBottomWidth: 0 },
  recentTitle: {
    color: palette.textPrimary,
    fontFamily: fonts.bebasNeue,
    fontSize: fontSize.large,
    letterSpacing: 1,
  },
  recentRow: { paddingHorizontal: 20, borderBottomColor: palette.separatorPrimary },
  recentText: { ...textStyles.common, fontSize: 15 },
  typed: { fontFamily: fonts.ghotamBold, fontWeight: 'normal' },
  clear: {
    alignItems: 'center',
    width: 82,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: palette.buttonBorderSecondary,
    borderRadius: 16,
  },
  clearText: { ...textStyles.common, fontSize: 12 },
});
