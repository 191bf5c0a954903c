import { mapAlignment } from '@framework/engagement/blocks/alignment';
import { insideBoxes } from '@framework/engagement/blocks/nesting/card-style';
import { numberOf } from '@framework/engagement/blocks/number-of';
import { withoutUndefined } from '@framework/without-undefined';
import type { ImageStyle, ViewStyle } from 'react-native';

/** How a picture finds its size. */
export interface SizedPicture {
  /** Else the picture has the height of its style. */
  useRatio?: boolean;
  /** Width divided by height. */
  ratio?: number | string;
  fixedWidth?: number;
  fixedAlignment?: string;
  /** The room that there is, if it isn't that of the window. */
  parentWidth?: number;
}

/** Nothing where the ratio is none. */
export function heightAt(ratio: number | string | undefined, width: number): number | undefined {
  const height = width / numberOf(ratio);
  return Number.isFinite(height) && height > 0 ? height : undefined;
}

/** As wide as the boxes around leave room for, and as high as the ratio then asks for. */
export function pictureSize(
  { useRatio, ratio, fixedWidth, fixedAlignment = 'center', parentWidth }: SizedPicture,
  windowWidth: number,
  boxes: Array<ViewStyle | undefined>,
): Pick<ImageStyle, 'width' | 'height' | 'alignSelf'> {
  if (!useRatio) return {};
  const width = fixedWidth || insideBoxes(parentWidth || windowWidth, ...boxes);
  return {
    width,
    ...withoutUndefined({ height: heightAt(ratio, width) }),
    ...(fixedWidth && { alignSelf: mapAlignment(fixedAlignment) }),
  };
}
