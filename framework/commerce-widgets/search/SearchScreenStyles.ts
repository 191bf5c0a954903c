/*
 * Holds the look shared by the search screen and its rows; the empty styles set nothing by
 * themselves.
 */
import { StyleSheet } from 'react-native';

/**
 * Spread into several styles below, so a change here alters the dividing line of the bar and the
 * rows alike.
 */
const rule = { borderBottomWidth: 1, borderBottomColor: '#eee' };

/** What search screens look like, this kit's and others. */
export const SearchScreenStyles = StyleSheet.create({
  modalContainer: { flex: 1 },
  searchBarContainer: { ...rule, padding: 10 },
  resultsContainer: {},
  recentSearchContainer: {
    ...rule,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    padding: 15,
    paddingBottom: 10,
  },
  recentSearch: { color: '#999', fontSize: 12 },
  recentSearchClearText: {},
  resultItem: { ...rule, padding: 15 },
  suggestionTitle: {},
  suggestionHighlight: { fontWeight: 'bold' },
});
