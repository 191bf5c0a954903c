import { keys, TLi18n } from '@src/i18n';
import { textStyles } from '@src/theme';
import { TextButton } from '@src/widgets/buttons/TextButton';
import { StyleSheet } from 'react-native';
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
      <TextButton text={term} style={styles.term} textStyle={styles.text} onPress={() => onPress(term)} />
    </>
  );
}

const styles = StyleSheet.create({
  term: { alignSelf: 'flex-start', paddingHorizontal: 20 },
  text: { ...textStyles.common, fontSize: 16, lineHeight: 24 },
});
