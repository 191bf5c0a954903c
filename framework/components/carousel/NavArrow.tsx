import { useWarning } from '@framework/components/use-warning';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface NavArrowProps {
  /** An even number, so that the lines meet in the middle. */
  height?: number;
  width?: number;
  color?: string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

type Point = [x: number, y: number];

/** A line is a thin box turned about its middle. */
const line = ([x1, y1]: Point, [x2, y2]: Point, strokeWidth: number): ViewStyle => {
  const length = Math.hypot(x2 - x1, y2 - y1);
  return {
    position: 'absolute',
    left: (x1 + x2 - length) / 2,
    top: (y1 + y2 - strokeWidth) / 2,
    width: length,
    height: strokeWidth,
    transform: [{ rotate: `${Math.atan2(y2 - y1, x2 - x1)}rad` }],
  };
};

/** A chevron that points to the right. */
export const NavArrow = memo(function NavArrow({
  height = 16,
  width = 10,
  color = 'black',
  strokeWidth = 1,
  style,
}: NavArrowProps) {
  useWarning(height % 2 !== 0 && `NavArrow component: height should be an even number; provided ${height}`);
  const tip: Point = [width, Math.round(height / 2)];
  return (
    <View style={style}>
      <View style={{ width, height }}>
        <View style={[line([0, 0], tip, strokeWidth), { backgroundColor: color }]} />
        <View style={[line([0, height], tip, strokeWidth), { backgroundColor: color }]} />
      </View>
    </View>
  );
});
