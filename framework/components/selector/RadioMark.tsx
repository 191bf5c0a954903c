import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface RadioMarkProps {
  active: boolean;
  /** Of the ring. */
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
}

/** A ring, with a dot in it while its row is the chosen one. The row takes the presses. */
export const RadioMark = ({ active, style, dotStyle }: RadioMarkProps) => (
  <View style={[styles.ring, style]}>{active && <View style={[styles.dot, dotStyle]} />}</View>
);

const styles = StyleSheet.create({
  ring: {
    width: 30,
    height: 30,
    borderRadius: 15,
    borderWidth: 1.5,
    borderColor: '#333132',
    backgroundColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 13, height: 13, borderRadius: 6.5, backgroundColor: '#000' },
});
