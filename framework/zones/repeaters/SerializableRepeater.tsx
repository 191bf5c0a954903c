import { arrayBinding } from '@framework/data-binding/bindings';
import { anyType, listOf } from '@framework/query-language/runtime-types';
import { asMember } from '@framework/zones/as-member';
import type { ComponentType } from 'react';
import type { LayoutProps } from './layout-props';
import { SerializableCarousel } from './SerializableCarousel';
import { SerializableGrid } from './SerializableGrid';
import { SerializableList } from './SerializableList';
import { SerializableVirtualList } from './SerializableVirtualList';

const layouts = new Map<unknown, ComponentType<LayoutProps>>([
  ['carousel', SerializableCarousel],
  ['grid', SerializableGrid],
  ['list', SerializableList],
]);

interface SerializableRepeaterProps extends LayoutProps {
  type?: string;
  insertEveryValues?: readonly unknown[];
}

const BaseSerializableRepeater = ({ type, ...props }: SerializableRepeaterProps) => {
  const Layout = layouts.get(type) ?? SerializableVirtualList;
  return <Layout {...props} />;
};

const anyList = arrayBinding(listOf(anyType));

/** Draws its children for each item of a list. */
export const SerializableRepeater = asMember(BaseSerializableRepeater, {
  data: anyList,
  insertEveryValues: anyList,
});
