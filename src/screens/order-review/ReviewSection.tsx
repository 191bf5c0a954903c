import { palette } from '@src/theme';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckoutSummarySectionHeader } from './CheckoutSummarySectionHeader';

interface ReviewSectionProps extends ComponentProps<typeof CheckoutSummarySectionHeader> {
  children: ReactNode;
}

/** A part of the order: its title, and what was chosen in a box below. */
export const ReviewSection = ({ children, ...header }: ReviewSectionProps) => (
  <View style={styles.section}>
    <CheckoutSummarySectionHeader {...header} />
    <View style={styles.box}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { marginHorizontal: 20, marginBottom: 50 },
  // The last row brings the lower edge.
  box: { borderWidth: 1, borderBottomWidth: 0, borderColor: palette.separatorPrimary },
});
