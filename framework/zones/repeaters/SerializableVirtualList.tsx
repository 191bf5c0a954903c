import { extractHostStyles } from '@framework/components/style-helpers';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { FlatList } from 'react-native';
import { DEFAULT_KEY_EXTRACTOR } from './key-extractor';
import { type LayoutProps, propsOfView } from './layout-props';
import { Repeated } from './repeats';
import { useItems } from './use-items';

interface SerializableVirtualListProps extends LayoutProps {
  /** None for a row that scrolls sideways. What is no number stands for one. */
  numColumns?: unknown;
}

/** Only what is near the screen is drawn. */
export function SerializableVirtualList({
  data,
  children,
  numColumns = 0,
  style,
  ...props
}: SerializableVirtualListProps) {
  const anchor = useAnchorRef(props.nativeID);
  const [hostStyle, contentStyle] = extractHostStyles(style);
  return (
    // In a page that scrolls, columns are drawn to their end.
    <Repeated times={numColumns ? data.length : 1}>
      <FlatList
        // A list can't change its columns.
        key={String(numColumns)}
        ref={(list) => {
          anchor.current = list?.getNativeScrollRef() ?? null;
        }}
        {...propsOfView(props)}
        {...useItems(children, data)}
        keyExtractor={DEFAULT_KEY_EXTRACTOR}
        horizontal={!numColumns}
        numColumns={typeof numColumns === 'number' && numColumns > 0 ? numColumns : undefined}
        style={hostStyle}
        contentContainerStyle={contentStyle}
      />
    </Repeated>
  );
}
