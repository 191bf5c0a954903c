import { StyleSheet, TextInput } from 'react-native';
import type { StoredEmailCatcherProps } from './StoredEmailCatcher';

/** With a stored password, iOS fills the address into a field for user names, which that for an e-mail address isn't. */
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
