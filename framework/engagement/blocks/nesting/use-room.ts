import type { BlockProps } from '@framework/engagement/blocks/props';
import { useAppWindow } from '@platform/app-window';
import { insideBoxes } from './card-style';

/** The width that a block has for what it lays out side by side. */
export function useRoom({ parentWidth, containerStyle, cardContainerStyle }: BlockProps): number {
  const { width } = useAppWindow();
  return insideBoxes(parentWidth || width, containerStyle, cardContainerStyle);
}
