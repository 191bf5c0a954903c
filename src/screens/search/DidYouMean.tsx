import { keys, TLi18n } from '@src/i18n';
import { textStyles } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { StyleSheet, Text } from 'react-native';
import { HeadingText } from './HeadingText';

interface DidYouMeanProps {
  term: string;
  onPress: (term: string) => void;
}

/** Offers a word that the shop knows. */
export function DidYouMean({ term, onPress }: DidYouMeanProps) {
  // The text ends with a blank, for places where the word follows.
  const question = `${TLi18n.string(keys.search.didMean).trimEnd()}?`;
  return (
    <>
      <HeadingText>{question}</HeadingText>
      <Touchable style={styles.term} onPress={() => onPress(term)}>
        <Text style={styles.text}>{term}</Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  term: { alignSelf: 'flex-start', paddingHorizontal: 20 },
  text: { ...textStyles.common, fontSize: 16, lineHeight: 24, textDecorationLine: 'underline' },
});
