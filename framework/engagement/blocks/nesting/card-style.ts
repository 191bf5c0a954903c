import type { ViewStyle } from 'react-native';

const kinds = ['padding', 'margin'] as const;
const edges = ['Left', 'Right'] as const;
type Edge = (typeof edges)[number];

/** Editors also write lengths as texts. What is no length takes no room. */
const lengthOf = (style: ViewStyle = {}, kind: (typeof kinds)[number], edge: Edge) =>
  Number(style[`${kind}${edge}`] ?? style[`${kind}Horizontal`] ?? style[kind]) || 0;

/** The room that a box takes at its left or its right. */
export const edgeSpace = (edge: Edge, style?: ViewStyle): number =>
  lengthOf(style, 'padding', edge) + lengthOf(style, 'margin', edge);

/** At both. */
export const sideSpace = (style?: ViewStyle): number => edgeSpace('Left', style) + edgeSpace('Right', style);

/** What a picture inside two boxes has to leave out of its width, told as the style of one. */
export const mergeCardStyle = (card?: ViewStyle, container?: ViewStyle): ViewStyle =>
  Object.fromEntries(
    kinds.flatMap((kind) =>
      edges.map((edge) => [`${kind}${edge}`, lengthOf(card, kind, edge) + lengthOf(container, kind, edge)]),
    ),
  );
