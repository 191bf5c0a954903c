/*
 * Draws a line whose thickness and color come from the record.
 */
import { descriptionOf } from '@framework/engagement/blocks/accessible';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

export interface DividerProps extends BlockProps {
  options?: { thickness?: number; color?: string };
}

export const DividerBlock = memo(function DividerBlock(props: DividerProps) {
  const { options = {}, containerStyle } = props;
  // Without options the line has neither height nor color. The wide style comes last, so
  // containerStyle can't take away the stretching across the parent.
  return (
    <View {...descriptionOf(props)} style={[containerStyle, styles.wide]}>
      <View style={{ height: options.thickness, backgroundColor: options.color }} />
    </View>
  );
});

const styles = StyleSheet.create({ wide: { alignSelf: 'stretch' } });
