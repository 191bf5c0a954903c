import type { ComponentType, ReactNode } from 'react';
import { TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from 'react-native';

interface LinkProps {
  /** Told for readers of the layout; the press callback does the opening. */
  href?: string;
  children?: ReactNode;
}

/** The touchable, announced as a link. */
function asLink<Props extends object>(Touchable: ComponentType<Props>) {
  return ({ href, ...props }: Props & LinkProps) => (
    <Touchable accessibilityRole="link" {...(props as unknown as Props)} />
  );
}

export const TouchableOpacityLink = asLink(TouchableOpacity);
export const TouchableHighlightLink = asLink(TouchableHighlight);
export const TouchableWithoutFeedbackLink = asLink(TouchableWithoutFeedback);
