import { pipe } from '@framework/cellary/functions';
import { withConditional, withDataText } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { Text, type TextProps } from 'react-native';

interface SerializableTextProps extends TextProps {
  /** A property like all others, since documents have no text between components. */
  text?: string;
  /** The name that content services have for it. */
  childText?: string;
}

function BaseSerializableText({ childText, text = childText, children, ...props }: SerializableTextProps) {
  return (
    <Text {...props} ref={useAnchorRef(props.nativeID)}>
      {text}
    </Text>
  );
}

export const SerializableText = pipe(
  BaseSerializableText,
  withMediaQuery,
  withDataText('text', 'childText'),
  withConditional(),
);
