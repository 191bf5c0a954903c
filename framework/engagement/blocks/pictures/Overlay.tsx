/*
 * Lays a list of nested blocks over a picture. The options become the alignment and margins of an
 * outer view that grows with its parent, and the ground, padding and width of an inner one that
 * holds the blocks. The blocks are drawn through a slot, which hands them the styles around the
 * picture and the room that is left.
 */
import { mapAlignment } from '@framework/engagement/blocks/alignment';
import { drawNestedList, useSlot } from '@framework/engagement/blocks/nesting/nested';
import { numberOf } from '@framework/engagement/blocks/number-of';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { BlockRecord } from '@framework/engagement/records';
import { withoutUndefined } from '@framework/without-undefined';
import { View, type ViewStyle } from 'react-native';

interface OverlayOptions {
  verticalAlignment?: string;
  horizontalAlignment?: string;
  verticalDistanceFromEdge?: number;
  horizontalLeftDistanceFromEdge?: number | string;
  horizontalRightDistanceFromEdge?: number | string;
  backgroundColor?: string;
  padding?: number;
  fullWidth?: boolean;
}

export interface OverlayProps {
  overlay: { items?: BlockRecord[]; options?: OverlayOptions };
  /** The picture's own styles, and those around it. */
  around: Pick<BlockProps, 'containerStyle' | 'cardContainerStyle'>;
  /** The width that is left, if it isn't that of the window. */
  room?: number;
  isReel?: boolean;
}

/** What lies over a picture: as far from its edges as the options say. */
export function Overlay({ overlay: { items, options = {} }, around, room, isReel = false }: OverlayProps) {
  const { verticalAlignment, horizontalAlignment, verticalDistanceFromEdge: distance } = options;
  // Without a `room` there is to be no `parentWidth` at all, rather than one that is undefined.
  const slot = useSlot('overlay', around, { isReel, ...withoutUndefined({ parentWidth: room }) });
  // The single vertical distance counts from the bottom edge only for "bottom", and from the top
  // for any other alignment or none. So "bottom" with 20 gives margins of 0 above and 20 below.
  const isAtBottom = verticalAlignment === 'bottom';
  const place: ViewStyle = {
    flex: 1,
    justifyContent: mapAlignment(verticalAlignment),
    alignItems: mapAlignment(horizontalAlignment),
    marginBottom: isAtBottom ? distance : 0,
    marginTop: isAtBottom ? 0 : distance,
    marginLeft: numberOf(options.horizontalLeftDistanceFromEdge),
    marginRight: numberOf(options.horizontalRightDistanceFromEdge),
  };
  const { backgroundColor, padding = 0, fullWidth } = options;
  return (
    <View style={place}>
      <View style={[{ backgroundColor, padding }, fullWidth && { width: '100%' }]}>
        {drawNestedList(items, slot)}
      </View>
    </View>
  );
}
