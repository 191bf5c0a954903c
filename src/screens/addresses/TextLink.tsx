import { fonts } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { StyleSheet } from 'react-native';

interface TextLinkProps {
  /** Stands before the link. */
  question?: string;
  text: string;
  onPress: () => void;
}

/** Leads to other fields of the form. */
export const TextLink = ({ question, text, onPress }: TextLinkProps) => (
  <Touchable style={styles.link} onPress={onPress}>
    {question && <BrandText style={styles.text}>{question}</BrandText>}
    <BrandText style={[styles.text, styles.underlined]}>{text}</BrandText>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginBottom: 28 },
  text: { fontSize: 14, lineHeight: 22 },
  underlined: { fontFamily: fonts.ghotamBold, textDecorationLine: 'underline' },
});
