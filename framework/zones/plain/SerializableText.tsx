import { pipe } from '@framework/cellary/functions';
import { withConditional, withDataText } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { Text, type TextProps } from 'react-native';

/** Its text is a property like all others, since documents have no text between components. */
function BaseSerializableText({ text, children, ...props }: TextProps & { text?: string }) {
  return (
    <Text {...props} ref={useAnchorRef(props.nativeID)}>
      {text}
    </Text>
  );
}

export const SerializableText = pipe(
  BaseSerializableText,
  withMediaQuery,
  withDataText('text'),
  withConditional(),
);
