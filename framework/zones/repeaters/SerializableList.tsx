/*
 * Draws all the items it gets at once in a plain view, so the repeat count for lists inside grows
 * by the full length. No list component calls `renderItem` here, hence the fragment that carries
 * each item's key.
 */
import { useAnchorRef } from '@framework/zones/use-anchors';
import { Fragment } from 'react';
import { View } from 'react-native';
import { DEFAULT_KEY_EXTRACTOR } from './key-extractor';
import type { LayoutProps } from './layout-props';
import { Repeated } from './repeats';
import { useItems } from './use-items';

/** All items, one below the other. */
export function SerializableList({ data, children, ...props }: LayoutProps) {
  const items = useItems(children, data);
  return (
    <View {...props} ref={useAnchorRef(props.nativeID)}>
      <Repeated times={data.length}>
        {items.data.map((item, index) => (
          <Fragment key={DEFAULT_KEY_EXTRACTOR(item, index)}>{items.renderItem({ item })}</Fragment>
        ))}
      </Repeated>
    </View>
  );
}
