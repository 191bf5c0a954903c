import { fonts } from '@src/theme';
import { TextButton } from '@src/widgets/buttons/TextButton';
import { StyleSheet, Text } from 'react-native';

interface TextLinkProps {
  /** Stands before the link. */
  question?: string;
  text: string;
  onPress: () => void;
}

/** Leads to other fields of the form. */
export const TextLink = ({ question, text, onPress }: TextLinkProps) => (
  <TextButton
    before={question && <Text style={styles.question}>{`${question}\n`}</Text>}
    text={text}
    style={styles.link}
    textStyle={styles.text}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginBottom: 28 },
  question: { fontFamily: fonts.gotham },
  text: { fontFamily: fonts.ghotamBold, fontSize: 14, lineHeight: 22 },
});
