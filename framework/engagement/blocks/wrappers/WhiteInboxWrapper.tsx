import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Covers what lies behind a story that slides up. */
export const WhiteInboxWrapper = ({ children }: PropsWithChildren) => (
  <View style={styles.white}>{children}</View>
);

const styles = StyleSheet.create({ white: { backgroundColor: '#fff' } });
