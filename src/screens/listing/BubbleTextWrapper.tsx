import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

interface BubbleTextWrapperProps {
  children: ReactNode;
  color: string;
  /** Width of the outline. */
  stroke: number;
}

type TextElement = ReactElement<{ style?: StyleProp<TextStyle> }>;

/** Draws an outline around letters: their shadows in the four corners, together. */
export function BubbleTextWrapper({ children, color, stroke }: BubbleTextWrapperProps) {
  const createClones = (width: number, height: number) =>
    Children.map(children, (child) =>
      isValidElement(child)
        ? cloneElement(child as TextElement, {
            style: [
              (child as TextElement).props.style,
              { textShadowColor: color, textShadowOffset: { width, height }, textShadowRadius: 1 },
            ],
          })
        : child,
    );
  return (
    <View>
      <View aria-hidden style={styles.layer}>
        {createClones(-stroke, -stroke)}
      </View>
      <View aria-hidden style={styles.layer}>
        {createClones(stroke, -stroke)}
      </View>
      <View aria-hidden style={styles.layer}>
        {createClones(-stroke, stroke)}
      </View>
      {createClones(stroke, stroke)}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute', top: 0, left: 0 } });
