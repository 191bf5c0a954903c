import { useAnchorRef } from '@framework/zones/use-anchors';
import { type ComponentType, memo, type Ref } from 'react';
import type { HostInstance, ViewProps } from 'react-native';

interface PlainViewProps extends ViewProps {
  /** Lets phones leave out a view that only lays out its children. */
  collapsible?: boolean;
}

/** A view as documents name its properties, which can be scrolled to. */
export const withAnchor = (Host: ComponentType<ViewProps & { ref?: Ref<HostInstance> }>) =>
  memo(({ collapsible, ...props }: PlainViewProps) => (
    <Host {...props} collapsable={collapsible} ref={useAnchorRef(props.nativeID)} />
  ));
