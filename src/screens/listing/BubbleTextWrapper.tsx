import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

interface BubbleTextWrapperProps {
  children: ReactNode;
  color: string;
  /** Width of the outline. */
  stroke: number;
}

/** Draws an outline around letters: the shadows of four copies, one towards each corner. */
export function BubbleTextWrapper({ children, color, stroke }: BubbleTextWrapperProps) {
  const createClones = (width: number, height: number) =>
    Children.map(children, (child) => {
      if (!isValidElement<{ style?: StyleProp<TextStyle> }>(child)) return child;
      const shadow = { textShadowColor: color, textShadowOffset: { width, height }, textShadowRadius: 1 };
      return cloneElement(child, { style: [child.props.style, shadow] });
    });
  return (
    <View>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        {createClones(-stroke, -stroke)}
      </View>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        {createClones(stroke, -stroke)}
      </View>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        {createClones(-stroke, stroke)}
      </View>
      {createClones(stroke, stroke)}
    </View>
  );
}
