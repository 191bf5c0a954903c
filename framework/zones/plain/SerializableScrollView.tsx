import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { useMemo } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { extractContainerStyles } from './style-functions';

/** Its style lays out what scrolls, too. */
function BaseSerializableScrollView({ style, ...props }: ScrollViewProps) {
  const [container, rest] = useMemo(() => extractContainerStyles(style), [style]);
  return (
    <ScrollView
      // What holds pictures alone can be scrolled by the keyboard, too.
      tabIndex={0}
      contentContainerStyle={container}
      style={rest}
      ref={useAnchorRef(props.nativeID)}
      {...props}
    />
  );
}

export const SerializableScrollView = pipe(BaseSerializableScrollView, withMediaQuery, withConditional());
