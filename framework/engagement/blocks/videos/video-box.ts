import { insideBoxes } from '@framework/engagement/blocks/nesting/card-style';
import { heightAt } from '@framework/engagement/blocks/pictures/picture-size';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { AppWindow } from '@platform/app-window';
import type { DimensionValue, ViewStyle } from 'react-native';

export interface SizedFilm extends Pick<BlockProps, 'containerStyle' | 'cardContainerStyle' | 'parentWidth'> {
  source?: {
    src?: string;
    /** Width divided by height. */
    ratio?: number | string;
  };
  /** In points, or as a text in hundredths of the window. */
  width?: DimensionValue;
  height?: DimensionValue;
  style?: ViewStyle;
  /** Of the box that the film's own stands in. */
  outerContainerStyle?: ViewStyle;
}

/** What the boxes around a film leave of a width. */
export const roomForFilm = (
  width: number,
  { containerStyle, outerContainerStyle, cardContainerStyle }: SizedFilm,
): number => insideBoxes(width, containerStyle, outerContainerStyle, cardContainerStyle);

const inPoints = (length: SizedFilm['width'], whole: number) => {
  const share = typeof length === 'string' ? Number.parseFloat(length) : Number.NaN;
  return Number.isNaN(share) ? length : (whole * share) / 100;
};

const TALL = 0.71111;

/** The height follows from the width that a film would have without boxes around it. */
export function videoBox(film: SizedFilm, window: AppWindow) {
  const width = Number(inPoints(film.width, window.width)) || film.parentWidth || window.width;
  return {
    width: roomForFilm(width, film),
    height: inPoints(film.height, window.height) || (heightAt(film.source?.ratio, width) ?? width / TALL),
  };
}
