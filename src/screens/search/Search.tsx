/*
 * Runs the search as a full-screen modal that resolves with what was found and rejects when the
 * shopper leaves. Typed text goes to useSuggestions, and chooseView picks from its answers what
 * stands below the bar. A text that is sent, or an entry that is pressed, goes to search, which
 * asks the shop for products. If there are some, the modal resolves; if not, vainQuery is set and
 * holds the view at "no-results" until the text changes.
 */
import { type ModalAnswer, makeModal } from '@framework/app-shell/modals';
import type { CommerceCategory } from '@framework/commerce/records';
import type { SearchHistoryEntry } from '@framework/commerce-widgets/search/search-history';
import { logError } from '@src/common/log-error';
import { commerceDataSource } from '@src/data/shop/instances';
import { useCategories } from '@src/widgets/categories/use-categories';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useState } from 'react';
import { chooseView } from './choose-view';
import { DidYouMean } from './DidYouMean';
import { NoResults } from './NoResults';
import { SearchScreen } from './SearchScreen';
import type { SearchSuggestionItem } from './suggestions';
import { TrendingSearches } from './TrendingSearches';
import { useSuggestions } from './use-suggestions';

/** What a search came to. */
export interface SearchModalResult {
  type: 'product' | 'category' | 'index';
  /** The text that the shop has looked for. */
  query: string;
  /**
   * Comes from the entry that was pressed or sent, not from the shop's answer.
   */
  title?: string;
  /** Number of products found. */
  total: number;
}

interface SearchProps {
  /** The top of the shop's menu, where it is known. */
  categories?: CommerceCategory[];
}

type Wanted = SearchHistoryEntry & Partial<SearchSuggestionItem>;

function SearchModal({ categories = [], resolve, reject }: SearchProps & ModalAnswer<SearchModalResult>) {
  // The tree from useCategories goes to the suggestions. The categories prop serves only to tell
  // the type of the result.
  const { text, changeText, settledText, hasSuggestions, suggestions, relatedCategories, didYouMean } =
    useSuggestions(useCategories());
  const [isSearching, setSearching] = useState(false);
  /** What was last searched for and not found. */
  const [vainQuery, setVainQuery] = useState<string>();

  const search = async ({ title, query, productId, categoryId }: Wanted) => {
    // The most exact thing known is looked for, and the title comes last. For the title "Tanks"
    // with the categoryId "clothing-tanks", the shop is asked for "clothing-tanks".
    const keyword = categoryId || productId || query || title;
    if (!keyword) return;
    setSearching(true);
    try {
      // The keyword that the shop answers with goes before the one that was sent. From here on
      // this query hides the outer one, in the result as well as in vainQuery.
      const { keyword: query = keyword, total } = await commerceDataSource.fetchProductIndex({ keyword });
      const isCategory = categories.some(({ id }) => id === categoryId);
      // A productId decides first. Only the top level of categories is compared: if that holds
      // just "clothing", the id "clothing-tanks" gives "index".
      const type = productId ? 'product' : isCategory ? 'category' : 'index';
      if (total) resolve({ type, query, title, total });
      else setVainQuery(query);
    } catch (error) {
      // A failure does not count as a search in vain: vainQuery keeps its value and the modal
      // stays open.
      logError(error);
      showFailure();
    } finally {
      // Runs after each outcome, or the loading view would stay after a search in vain or a
      // failure.
      setSearching(false);
    }
  };
  const searchTerm = (term: string) => search({ title: term, query: term });
  const close = () => reject();

  // The view can also be "no-results" without a search in vain. NoResults then names the settled
  // text and gets no suggestion.
  return (
    <SuspenseView loading={isSearching}>
      <SearchScreen
        inputValue={text}
        view={chooseView({ text, settledText, hasSuggestions, isInVain: vainQuery !== undefined })}
        results={suggestions}
        relatedCategories={relatedCategories}
        onInputChange={(typed) => {
          // A new text lifts the outcome of the last search, so that chooseView goes by the
          // suggestions again.
          setVainQuery(undefined);
          changeText(typed);
        }}
        onResultPress={search}
        onClose={close}
        renderDidYouMean={() =>
          didYouMean && suggestions?.length ? <DidYouMean term={didYouMean} onPress={searchTerm} /> : null
        }
        renderIdleState={() => <TrendingSearches onPress={searchTerm} />}
        renderNoResults={() => (
          <NoResults
            query={vainQuery ?? settledText}
            didYouMean={didYouMean}
            suggestion={vainQuery === undefined ? undefined : suggestions?.[0]}
            onSearch={searchTerm}
            onClose={close}
          />
        )}
      />
    </SuspenseView>
  );
}

export const Search = makeModal<SearchProps, SearchModalResult>(SearchModal, {
  navigationOptions: { modalPresentationStyle: 'fullScreen' },
});
