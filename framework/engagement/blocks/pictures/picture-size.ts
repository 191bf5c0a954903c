import { sideSpace } from '@framework/engagement/blocks/nesting/card-style';
import { known } from '@framework/engagement/records';
import type { ImageStyle, ViewStyle } from 'react-native';

/** How a picture finds its size. Numbers may also come as texts. */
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

/** Where editors may put something. */
export const alignmentMap = {
  left: 'flex-start',
  top: 'flex-start',
  center: 'center',
  right: 'flex-end',
  bottom: 'flex-end',
} as const;

export const mapAlignment = (name?: string) => alignmentMap[name as keyof typeof alignmentMap];

/** Nothing where the ratio is none. */
export function heightAt(ratio: number | string | undefined, width: number): number | undefined {
  const height = width / Number.parseFloat(String(ratio));
  return Number.isFinite(height) && height > 0 ? height : undefined;
}

/** As wide as the boxes around leave room for, and as high as the ratio then asks for. */
export function pictureSize(
  { useRatio, ratio, fixedWidth, fixedAlignment = 'center', parentWidth }: SizedPicture,
  windowWidth: number,
  boxes: Array<ViewStyle | undefined>,
): Pick<ImageStyle, 'width' | 'height' | 'alignSelf'> {
  if (!useRatio) return {};
  const room = (parentWidth || windowWidth) - boxes.reduce((sum, box) => sum + sideSpace(box), 0);
  const width = fixedWidth || room;
  return {
    width,
    ...known({ height: heightAt(ratio, width) }),
    ...(fixedWidth && { alignSelf: mapAlignment(fixedAlignment) }),
  };
}
