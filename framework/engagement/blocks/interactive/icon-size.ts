import { numberOf } from '@framework/engagement/blocks/number-of';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { useAppWindow } from '@platform/app-window';

export interface IconStyle {
  /** In per cent of a third of the screen's height. */
  width?: number | string;
  tintColor?: string;
}

/** The side of an icon on a screen of that height. A page with one padding alone counts as one without. */
export function calculatePercentage(
  width: IconStyle['width'],
  height: number,
  { paddingTop, paddingBottom }: NonNullable<BlockProps['bgPadding']> = {},
): number {
  const [top, bottom] = [numberOf(paddingTop), numberOf(paddingBottom)];
  const padding = top && bottom ? top + bottom : 0;
  return ((height - padding) / 3) * (numberOf(width) / 100);
}

export function useIconSize({ width }: IconStyle = {}, bgPadding: BlockProps['bgPadding']) {
  const side = calculatePercentage(width, useAppWindow().height, bgPadding);
  return { width: side, height: side };
}
