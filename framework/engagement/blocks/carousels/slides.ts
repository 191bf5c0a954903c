import { numberOf } from '@framework/engagement/blocks/number-of';
import type { BlockRecord } from '@framework/engagement/records';

export interface ViewMore extends BlockRecord {
  enabled?: boolean;
}

/** Pictures as wide as their slides, in the shape of the first. */
export const shapeAlike = (items: readonly BlockRecord[]): BlockRecord[] =>
  items.map(({ fixedWidth: _, ...item }) => ({
    ...item,
    useRatio: true,
    ratio: items[0]?.ratio ?? item.ratio,
  }));

/** A text in the middle of a slide that is as high as the first picture. Its own fields win. */
export function viewMoreSlide(
  { enabled, ...text }: ViewMore = {},
  items: readonly BlockRecord[],
  slideWidth: number,
): BlockRecord[] {
  if (enabled !== true) return [];
  const ratio = numberOf(items[0]?.ratio) || 1;
  const containerStyle = {
    alignItems: 'center',
    justifyContent: 'center',
    height: slideWidth / ratio,
  } as const;
  return [{ private_type: 'Text', containerStyle, ...text }];
}

/** Two to a slide. The last may stand alone. */
export const inPairs = <Item>(items: readonly Item[]): Item[][] =>
  items.flatMap((_, index) => (index % 2 === 0 ? [items.slice(index, index + 2)] : []));
