/*
 * Draws a bar with two lines of text, the position such as "Step 1 of 2" and the callout below it,
 * from its props alone and without any state.
 */
import { fontSize, fonts, palette, textStyles } from '@src/theme';
import { StyleSheet, Text, View } from 'react-native';

interface GiftStepIndicatorProps {
  /**
   * Counted from 1 by the caller, as it is printed without being raised first.
   */
  step: number;
  of: number;
  /** What is to be done now. */
  callout: string;
}

/** Tells how far the shopper has come. */
export const GiftStepIndicator = ({ step, of, callout }: GiftStepIndicatorProps) => (
  <View style={styles.bar}>
    <Text style={styles.step}>{`Step ${step} of ${of}`}</Text>
    <Text style={styles.callout}>{callout}</Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    justifyContent: 'center',
    minHeight: 75,
    paddingHorizontal: 20,
    backgroundColor: palette.white,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.1)',
  },
  step: { ...textStyles.common, fontSize: fontSize.secondary },
  callout: { ...textStyles.common, fontFamily: fonts.bebasNeue, fontSize: fontSize.xlarge },
});
