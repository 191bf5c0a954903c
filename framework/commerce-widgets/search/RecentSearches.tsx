import { TextButton } from '@framework/commerce-widgets/TextButton';
import { useEdition } from '@framework/components/edition';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { SearchRows, type SearchRowsProps } from './SearchRows';
import { SearchScreenStyles } from './SearchScreenStyles';
import type { SearchHistoryEntry } from './search-history';

export interface RecentSearchesProps extends SearchRowsProps<SearchHistoryEntry> {
  onClear: () => void;
  recentTitle?: string;
  clearButtonText?: string;
  recentTitleStyle?: StyleProp<TextStyle>;
  /** Of the row with the title and the clear button. */
  recentTitleWrap?: StyleProp<ViewStyle>;
  /** Of the clear button's text. */
  clearButtonStyle?: StyleProp<TextStyle>;
  clearButtonWrap?: StyleProp<ViewStyle>;
}

/** What the shopper searched for before, with a way to forget it. */
export function RecentSearches({
  onClear,
  recentTitle,
  clearButtonText,
  recentTitleStyle,
  recentTitleWrap,
  clearButtonStyle,
  clearButtonWrap,
  ...rows
}: RecentSearchesProps) {
  const { i18n, keys } = useEdition();
  const { recentSearches, actions } = keys.tessel.search;
  if (rows.items.length === 0) return null;
  return (
    <>
      <View style={[SearchScreenStyles.recentSearchContainer, recentTitleWrap]}>
        <Text style={[SearchScreenStyles.recentSearch, recentTitleStyle]}>
          {recentTitle || `${i18n.string(recentSearches)}:`}
        </Text>
        <TextButton
          label={i18n.string(actions.clear.accessibility)}
          text={clearButtonText || i18n.string(actions.clear.actionBtn)}
          onPress={onClear}
          style={clearButtonWrap}
          textStyle={[SearchScreenStyles.recentSearchClearText, clearButtonStyle]}
        />
      </View>
      <SearchRows {...rows} />
    </>
  );
}
