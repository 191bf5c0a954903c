import { palette } from '@framework/components/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

interface TooltipDisplayProps extends Pick<ViewProps, 'onLayout'> {
  show?: boolean;
  /** The edge with the arrow: "top" or "bottom". */
  positionY?: string;
  /** The arrow's place on that edge: "left", "right" or "center". */
  positionX?: string;
  backgroundColor?: string;
  borderColor?: string;
  /** Of the box. Its owner places it. */
  style?: StyleProp<ViewStyle>;
  /** Of the area that holds the content. */
  innerStyle?: StyleProp<ViewStyle>;
  tooltipArrowStyle?: StyleProp<ViewStyle>;
  /** Of the row that holds the arrow, along the box's edge. */
  tooltipArrowContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A floating box with an arrow on its edge. */
export function TooltipDisplay({
  show = false,
  positionY,
  positionX,
  backgroundColor = palette.background,
  borderColor = palette.secondary,
  style,
  innerStyle,
  tooltipArrowStyle,
  tooltipArrowContainerStyle,
  onLayout,
  children,
}: TooltipDisplayProps) {
  if (!show) return null;
  const colors = { backgroundColor, borderColor };
  return (
    <View style={[styles.box, colors, style]} onLayout={onLayout}>
      <View
        style={[
          styles.edge,
          positionY === 'bottom' ? styles.bottom : styles.top,
          positionX === 'left' && styles.left,
          positionX === 'right' && styles.right,
          tooltipArrowContainerStyle,
        ]}
      >
        <View style={[styles.arrow, colors, positionY === 'bottom' && styles.down, tooltipArrowStyle]} />
      </View>
      <View style={innerStyle}>{children}</View>
    </View>
  );
}

const ARROW_SIZE = 14;

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    zIndex: 10_000,
    borderWidth: 1,
    borderRadius: 12,
    shadowOffset: { width: 0, height: 19 },
    shadowOpacity: 0.1,
    shadowRadius: 38,
  },
  edge: { position: 'absolute', left: 0, width: '100%', alignItems: 'center', zIndex: 1 },
  // The middle of the arrow lies on the edge.
  top: { top: -ARROW_SIZE / 2 },
  bottom: { bottom: -ARROW_SIZE / 2 },
  left: { alignItems: 'flex-start', paddingLeft: 14 },
  right: { alignItems: 'flex-end', paddingRight: 14 },
  arrow: {
    width: ARROW_SIZE,
    height: ARROW_SIZE,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderTopLeftRadius: 4,
    transform: [{ rotate: '45deg' }],
  },
  down: { transform: [{ rotate: '-135deg' }] },
});
