import { sideSpace } from '@framework/engagement/blocks/nesting/card-style';
import type { ViewStyle } from 'react-native';

/** Numbers may also come as texts. */
export interface SizedSlides {
  options?: {
    /** Of the room between the boxes around. */
    itemWidthPercent?: number | string;
    /** Points between two slides, whatever the name says. */
    itemHorizontalPaddingPercent?: number | string;
  };
  containerStyle?: ViewStyle;
  cardContainerStyle?: ViewStyle;
}

/** What there is of the window for each slide, and between two of them. */
export function slideSize(
  { options = {}, containerStyle, cardContainerStyle }: SizedSlides,
  windowWidth: number,
): { slideWidth: number; gap: number } {
  const { itemWidthPercent = 100, itemHorizontalPaddingPercent = 0 } = options;
  const room = windowWidth - sideSpace(containerStyle) - sideSpace(cardContainerStyle);
  return {
    slideWidth: Math.round((room * Number(itemWidthPercent)) / 100),
    gap: Number(itemHorizontalPaddingPercent),
  };
}
