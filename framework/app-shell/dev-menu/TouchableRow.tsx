/*
 * Draws a full row as a button. The children go inside one Text, so strings and nested Text
 * elements flow together as a single text in the row's font size.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableHighlight } from 'react-native';

interface TouchableRowProps {
  /** A text, or texts in several styles. */
  children: ReactNode;
  onPress: () => void;
}

export const TouchableRow = ({ children, onPress }: TouchableRowProps) => (
  <TouchableHighlight accessibilityRole="button" underlayColor="#eee" style={styles.row} onPress={onPress}>
    <Text style={styles.text}>{children}</Text>
  </TouchableHighlight>
);

const styles = StyleSheet.create({
  row: { padding: 16, borderBottomWidth: 1, borderBottomColor: '#ddd' },
  text: { fontSize: 16 },
});
