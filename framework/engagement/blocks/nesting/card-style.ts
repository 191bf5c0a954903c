import type { ViewStyle } from 'react-native';

const sides = ['paddingLeft', 'marginLeft', 'paddingRight', 'marginRight'] as const;

/** Editors also write lengths as texts. What is no length takes no room. */
const lengthOf = (style: ViewStyle | undefined, side: (typeof sides)[number]) => Number(style?.[side]) || 0;

/** The room that a box takes at its left and its right. */
export const sideSpace = (style?: ViewStyle): number =>
  sides.reduce((sum, side) => sum + lengthOf(style, side), 0);

/** The room that it takes at one of them. */
export const edgeSpace = (edge: 'Left' | 'Right', style?: ViewStyle): number =>
  lengthOf(style, `padding${edge}`) + lengthOf(style, `margin${edge}`);

/** What a picture inside two boxes has to leave out of its width, told as the style of one. */
export const mergeCardStyle = (card?: ViewStyle, container?: ViewStyle): ViewStyle =>
  Object.fromEntries(sides.map((side) => [side, lengthOf(card, side) + lengthOf(container, side)]));
