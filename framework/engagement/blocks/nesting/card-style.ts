import { numberOf } from '@framework/engagement/blocks/number-of';
import type { ViewStyle } from 'react-native';

const kinds = ['padding', 'margin'] as const;
const edges = ['Left', 'Right'] as const;
type Edge = (typeof edges)[number];

const lengthOf = (style: ViewStyle = {}, kind: (typeof kinds)[number], edge: Edge) =>
  numberOf(style[`${kind}${edge}`] ?? style[`${kind}Horizontal`] ?? style[kind]);

/** The room that a box takes at its left or its right. */
export const edgeSpace = (edge: Edge, style?: ViewStyle): number =>
  lengthOf(style, 'padding', edge) + lengthOf(style, 'margin', edge);

/** At both. */
export const sideSpace = (style?: ViewStyle): number => edgeSpace('Left', style) + edgeSpace('Right', style);

/** What the boxes around something leave of a width. */
export const insideBoxes = (width: number, ...boxes: Array<ViewStyle | undefined>): number =>
  boxes.reduce((rest, box) => rest - sideSpace(box), width);

/** What a picture inside two boxes has to leave out of its width, told as the style of one. */
export const mergeCardStyle = (card?: ViewStyle, container?: ViewStyle): ViewStyle =>
  Object.fromEntries(
    kinds.flatMap((kind) =>
      edges.map((edge) => [`${kind}${edge}`, lengthOf(card, kind, edge) + lengthOf(container, kind, edge)]),
    ),
  );
