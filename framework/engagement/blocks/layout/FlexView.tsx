/*
 * Splits the room that a block has between a left and a right column. Each column gets its weight
 * as flex and also the width that follows from it, so that the blocks inside can be told how wide
 * they may be.
 */
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import { numberOf } from '@framework/engagement/blocks/number-of';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexColumn, type FlexHalf } from './FlexColumn';

interface FlexViewProps extends BlockProps {
  contents?: { left?: FlexHalf; right?: FlexHalf };
}

/**
 * A missing, unreadable or zero weight counts as 1, so two columns without weights get half each.
 */
const weightOf = ({ options }: FlexHalf) => numberOf(options?.flex) || 1;

/** Two columns, which share the width by their weights. */
export const FlexView = memo(function FlexView(props: FlexViewProps) {
  const { left = {}, right = {} } = props.contents ?? {};
  const leftFlex = weightOf(left);
  const rightFlex = weightOf(right);
  // With a room of 327 and weights of 2 and 1, a share is 109 and the columns are 218 and 109
  // wide.
  const share = useRoom(props) / (leftFlex + rightFlex);
  return (
    <View style={props.containerStyle}>
      <View style={styles.row}>
        <FlexColumn half={left} side="left" flex={leftFlex} width={share * leftFlex} around={props} />
        <FlexColumn half={right} side="right" flex={rightFlex} width={share * rightFlex} around={props} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
