import { StyleSheet, TextInput } from 'react-native';
import type { StoredEmailCatcherProps } from './StoredEmailCatcher';

/** The address of a stored password goes into a field for user names alone, which the visible one isn't. */
export const StoredEmailCatcher = ({ onCatch }: StoredEmailCatcherProps) => (
  <TextInput
    accessible={false}
    focusable={false}
    textContentType="username"
    style={styles.hidden}
    onChangeText={onCatch}
  />
);

const styles = StyleSheet.create({ hidden: { height: 1, pointerEvents: 'none' } });
