/*
 * Draws a centred title that takes the role of a button when it gets onPress, and that of a
 * heading otherwise.
 */
import { StyleSheet, Text } from 'react-native';

interface PageTitleProps {
  title: string;
  /** Leads back to the page before. */
  onPress?: () => void;
}

export const PageTitle = ({ title, onPress }: PageTitleProps) => (
  <Text role={onPress ? 'button' : 'heading'} style={styles.title} onPress={onPress}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  title: { padding: 16, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
});
