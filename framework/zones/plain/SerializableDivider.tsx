import { pipe } from '@framework/cellary/functions';
import { extractHostStyles } from '@framework/components/style-helpers';
import { withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { useMemo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface DividerProps extends Pick<ViewProps, 'nativeID' | 'style'> {
  /** "insetLeft" and "insetRight" leave a gap at that end. */
  mode?: string;
  insetWidth?: number;
  dataSet?: Record<string, string>;
}

/** A line in the background colour of its style. */
function BaseSerializableDivider({ mode = '', insetWidth, nativeID, style, dataSet }: DividerProps) {
  const [, { height, backgroundColor }] = useMemo(() => extractHostStyles(style), [style]);
  const anchor = useAnchorRef(nativeID);
  const attributes = { dataSet };
  if (mode !== 'insetLeft' && mode !== 'insetRight') {
    return <View {...attributes} ref={anchor} style={style} />;
  }
  return (
    <View {...attributes} ref={anchor} style={[style, mode === 'insetLeft' ? styles.left : styles.right]}>
      <View style={{ height, width: insetWidth }} />
      <View style={[styles.line, { height, backgroundColor }]} />
    </View>
  );
}

export const SerializableDivider = pipe(BaseSerializableDivider, withMediaQuery, withConditional());

const inset = { backgroundColor: 'transparent', justifyContent: 'flex-start' } as const;

const styles = StyleSheet.create({
  left: { ...inset, flexDirection: 'row' },
  right: { ...inset, flexDirection: 'row-reverse' },
  line: { flexGrow: 1 },
});
