import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { StyleSheet } from 'react-native';

interface RoundButtonProps {
  text: string;
  onPress: () => void;
}

/** The way on from a listing that has nothing to show. */
export const RoundButton = ({ text, onPress }: RoundButtonProps) => (
  <CTAButton text={text} handleOnPress={onPress} style={styles.button} />
);

const styles = StyleSheet.create({
  button: { minHeight: 0, marginTop: 16, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 100 },
});
