/*
 * Chooses the items to draw and the layout that draws them. The items are cut to the share that
 * the lists around this one leave, then handed to the layout, which in turn sets the repeat count
 * for lists inside it.
 */
import { arrayBinding } from '@framework/data-binding/bindings';
import { anyType, listOf } from '@framework/query-language/runtime-types';
import { asMember } from '@framework/zones/as-member';
import { useIterableContext } from '@framework/zones/iterable';
import { type ComponentType, use, useMemo } from 'react';
import type { LayoutProps } from './layout-props';
import { RepeatsContext, withinLimit } from './repeats';
import { SerializableCarousel } from './SerializableCarousel';
import { SerializableGrid } from './SerializableGrid';
import { SerializableList } from './SerializableList';
import { SerializableVirtualList } from './SerializableVirtualList';

const layouts = new Map<unknown, ComponentType<LayoutProps>>([
  ['carousel', SerializableCarousel],
  ['grid', SerializableGrid],
  ['list', SerializableList],
]);

interface SerializableRepeaterProps extends Omit<LayoutProps, 'data'> {
  type?: string;
  /** Without it, the list of the nearest zone. */
  data?: readonly unknown[];
  insertEveryValues?: readonly unknown[];
}

function BaseSerializableRepeater({ type, data, ...props }: SerializableRepeaterProps) {
  // Names must match exactly: no type, or one such as "Grid", gives the virtual list.
  const Layout = layouts.get(type) ?? SerializableVirtualList;
  const items = useIterableContext(data);
  const repeats = use(RepeatsContext);
  // Where the lists around repeat this place 5,000 times, 10,000 / 5,000 leaves 2 items. The memo
  // keeps a cut list the same array between renders, so that memos in the layouts hold.
  const shown = useMemo(() => withinLimit(items, repeats), [items, repeats]);
  return <Layout {...props} data={shown} />;
}

const anyList = arrayBinding(listOf(anyType));

/** Draws its children for each item of a list. */
export const SerializableRepeater = asMember(BaseSerializableRepeater, {
  data: anyList,
  insertEveryValues: anyList,
});
