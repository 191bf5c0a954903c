/*
 * Shows two `CTABlock`s side by side in equal halves of a row. A side without contents still keeps
 * its half, so the other one doesn't widen.
 */
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CTABlock, type CTAProps } from './CTABlock';

interface TwinCTAProps extends BlockProps {
  contents?: { leftCTA?: CTAProps; rightCTA?: CTAProps };
  /** Of the right one's place. */
  buttonSpacing?: ViewStyle;
}

export const TwinCTABlock = memo(function TwinCTABlock(props: TwinCTAProps) {
  const { contents = {}, buttonSpacing, containerStyle, feedType, plausibleService } = props;
  const { leftCTA, rightCTA } = contents;
  // `feedType` stands before the spread, so one in a CTA's own contents wins. `plausibleService`
  // stands after it, so the block's is used whatever the contents hold.
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={styles.half}>
        <CTABlock feedType={feedType} {...leftCTA} plausibleService={plausibleService} />
      </View>
      <View style={[styles.half, buttonSpacing]}>
        <CTABlock feedType={feedType} {...rightCTA} plausibleService={plausibleService} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
});
