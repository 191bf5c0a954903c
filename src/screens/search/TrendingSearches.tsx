/*
 * Offers a few fixed words as pills that wrap onto further lines. A press hands the word to
 * onPress, with which Search starts looking at once; the text in the bar and the history stay as
 * they are.
 */
import { keys, TLi18n } from '@src/i18n';
import { palette, textStyles } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { StyleSheet, Text, View } from 'react-native';
import { HeadingText } from './HeadingText';

/**
 * Each word is label, key and search text in one, so none may occur twice.
 */
const TRENDING_SEARCH_TERMS = ['Leggings', 'Tanks', 'Shorts', 'Jackets'];

/** Words to search for without typing. */
export const TrendingSearches = ({ onPress }: { onPress: (term: string) => void }) => (
  <>
    <HeadingText>{TLi18n.string(keys.search.trending)}</HeadingText>
    <View style={styles.terms}>
      {TRENDING_SEARCH_TERMS.map((term) => (
        <Touchable key={term} style={styles.term} onPress={() => onPress(term)}>
          <Text style={styles.text}>{term}</Text>
        </Touchable>
      ))}
    </View>
  </>
);

/**
 * The radius is half the least height, which makes the ends of a pill round.
 */
const styles = StyleSheet.create({
  terms: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 20, paddingBottom: 28 },
  term: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: palette.buttonBorderSecondary,
    borderRadius: 20,
  },
  text: { ...textStyles.common, fontSize: 14 },
});
