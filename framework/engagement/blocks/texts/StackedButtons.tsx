/*
 * Draws two buttons, one above the other, in halves of equal share.
 */
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CTABlock, type CTAProps } from './CTABlock';

interface StackedButtonsProps extends BlockProps {
  contents?: { topCTA?: CTAProps; bottomCTA?: CTAProps };
  /** Of the upper one's place. */
  buttonSpacing?: ViewStyle;
}

export const StackedButtons = memo(function StackedButtons(props: StackedButtonsProps) {
  const { contents = {}, buttonSpacing, containerStyle, accessibilityLabel, accessibilityRole } = props;
  // The description belongs to the box around both buttons; each button has its own in its record.
  // A missing record spreads to nothing, but its half stays. buttonSpacing comes after half and
  // can change its flex.
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      style={containerStyle}
    >
      <View style={[styles.half, buttonSpacing]}>
        <CTABlock {...contents.topCTA} />
      </View>
      <View style={styles.half}>
        <CTABlock {...contents.bottomCTA} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ half: { flex: 1 } });
