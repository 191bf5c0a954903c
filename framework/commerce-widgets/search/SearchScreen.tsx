/*
 * Joins a search bar, the owner's results and the history kept on the device. Typed text goes into
 * the state and on to the owner, who may answer with new results; the same text marks the matches
 * in the rows. Submitting a text or pressing a row first starts adding to the history and then
 * tells the owner. Which list stands below the bar depends on the results alone.
 */
import { pictures } from '@framework/components/pictures';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { RecentSearches, type RecentSearchesProps } from './RecentSearches';
import { SearchBar, type SearchBarHandle, type SearchBarProps } from './SearchBar';
import { SearchRows } from './SearchRows';
import { SearchScreenStyles } from './SearchScreenStyles';
import type { SearchHistoryEntry } from './search-history';
import { useSearchHistory } from './use-search-history';

/**
 * The names left out are those that the screen fills in itself, apart from renderResultItem, which
 * is declared again below to take an Item too.
 */
export interface SearchScreenProps<Item>
  extends Omit<RecentSearchesProps, 'items' | 'inputValue' | 'onPress' | 'onClear' | 'renderResultItem'> {
  /** Without it the screen shows what was searched for before. */
  results?: readonly Item[];
  onInputChange?: (text: string) => void;
  onInputSubmit?: (text: string) => void;
  /**
   * An earlier search may have been through JSON, so a result pressed before comes back with only
   * what JSON keeps.
   */
  onResultPress?: (item: Item | SearchHistoryEntry) => void;
  onClose?: () => void;
  /**
   * Counts only when the screen mounts; a later change does nothing.
   */
  searchBarShouldFocus?: boolean;
  /** Over what the screen tells its search bar. */
  searchBarProps?: Omit<SearchBarProps, 'ref'>;
  renderContentUnderSearchBar?: () => ReactNode;
  /**
   * Drawn only when there is at least one result.
   */
  renderResultsHeader?: () => ReactNode;
  /**
   * Is handed to the earlier searches as well, so it has to cope with entries that lack a title or
   * a query.
   */
  renderResultItem?: (item: Item | SearchHistoryEntry, index: number, inputValue: string) => ReactNode;
  /** Stands below the earlier searches. */
  renderNoResults?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  searchBarContainerStyle?: StyleProp<ViewStyle>;
  searchResultsScrollViewStyle?: StyleProp<ViewStyle>;
}

/** A search bar over the results that its owner finds, or over what was searched for before. */
export function SearchScreen<Item extends SearchHistoryEntry>({
  results,
  onInputChange,
  onInputSubmit,
  onResultPress,
  onClose,
  searchBarShouldFocus = true,
  searchBarProps,
  renderContentUnderSearchBar,
  renderResultsHeader,
  renderNoResults,
  style,
  searchBarContainerStyle,
  searchResultsScrollViewStyle,
  ...rowsProps
}: SearchScreenProps<Item>) {
  const [inputValue, setInputValue] = useState('');
  const { history, addToHistory, clearHistory } = useSearchHistory();
  const bar = useRef<SearchBarHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the field is focused once, when the screen is shown.
  useEffect(() => {
    // A modal around the screen first notes what had the focus, to give it back in the end.
    if (searchBarShouldFocus) queueMicrotask(() => bar.current?.focusInput());
  }, []);

  // Shared by both lists. Pressing an earlier search moves it to the front, since an entry
  // replaces the one with the same title: [a, b, c] becomes [c, a, b] after a press on c.
  const press = (item: Item | SearchHistoryEntry) => {
    addToHistory(item);
    onResultPress?.(item);
  };
  const rows = { ...rowsProps, inputValue, onPress: press };

  // Without results the length is undefined, which is not 0, so the scroll view with the history
  // is drawn. An empty list gives 0 and drops the scroll view, renderNoResults included.
  return (
    <SafeAreaView style={[SearchScreenStyles.modalContainer, style]}>
      <View style={[SearchScreenStyles.searchBarContainer, searchBarContainerStyle]}>
        <SearchBar
          ref={bar}
          cancelButtonAlwaysVisible
          showSearchIcon
          searchIcon={pictures.search}
          onCancel={onClose}
          onChange={(text) => {
            // An onChange in searchBarProps replaces this handler whole, because those props are
            // spread last; the rows then get no text to mark.
            setInputValue(text);
            onInputChange?.(text);
          }}
          onSubmit={(text) => {
            addToHistory({ title: text, query: text });
            onInputSubmit?.(text);
          }}
          {...searchBarProps}
        />
      </View>
      {renderContentUnderSearchBar?.()}
      {results?.length !== 0 && (
        <ScrollView
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          style={[SearchScreenStyles.resultsContainer, searchResultsScrollViewStyle]}
        >
          {results ? (
            <>
              {renderResultsHeader?.()}
              <SearchRows items={results} {...rows} />
            </>
          ) : (
            <>
              <RecentSearches items={history} onClear={clearHistory} {...rows} />
              {renderNoResults?.()}
            </>
          )}
        </ScrollView>
      )}
    </SafeAreaView>
  );
}
