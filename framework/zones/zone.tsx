import { NestedStoreProvider, type Store } from '@framework/cellary';
import type { AsyncStatus } from '@framework/cellary/async';
import { SelectiveContextProvider } from '@framework/data-binding';
import { type PropsWithChildren, useMemo, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { asMember, type PropBindings } from './as-member';
import { IterableProvider } from './iterable';
import { getChildrenWithLoadingState } from './slots';
import { useAnchorRef } from './use-anchors';

/** What a zone is to the components below it. */
export interface ZoneModel {
  /** Picks the children that are shown, by their slots. Without one, all are. */
  state?: AsyncStatus;
  /** What expressions find the value by: the name of the zone, and how far its data are. */
  tags: readonly [name: string, state?: string];
  /** The same object while nothing in it has changed. */
  value: unknown;
  /** For repeaters, the same while it has the same items. */
  list?: readonly unknown[];
  /** Serves the triggers before the stores around it do. */
  store?: Store<unknown>;
}

function Publication({ state, tags, value, list, store, children }: PropsWithChildren<ZoneModel>) {
  const [name, phase] = tags;
  const sameTags = useMemo(() => (phase === undefined ? [name] : [name, phase]), [name, phase]);
  const [storeTag] = useState(() => Symbol(name));
  const shown = useMemo(
    () => (state ? getChildrenWithLoadingState(children, state) : children),
    [children, state],
  );
  const published = (
    <SelectiveContextProvider value={value} tags={sameTags}>
      {list ? <IterableProvider value={list}>{shown}</IterableProvider> : shown}
    </SelectiveContextProvider>
  );
  if (!store) return published;
  return (
    <NestedStoreProvider store={store} tag={storeTag}>
      {published}
    </NestedStoreProvider>
  );
}

type UseModel<Props> = (props: Props) => ZoneModel;

/** Publishes what the hook gives. */
export const provider =
  <Props extends object>(useModel: UseModel<Props>) =>
  (props: PropsWithChildren<Props>) => <Publication {...useModel(props)}>{props.children}</Publication>;

interface ZoneOptions {
  /** Whether a document can scroll to the zone by its `nativeID`. */
  isAnchor?: boolean;
}

/** A view whose children find in it what the hook gives. */
export const zone = <Props extends object>(
  bindings: PropBindings<Props>,
  useModel: UseModel<Props>,
  { isAnchor = true }: ZoneOptions = {},
) =>
  asMember<Props & ViewProps>(
    (props) => (
      <View {...props} ref={useAnchorRef(isAnchor ? props.nativeID : undefined)}>
        <Publication {...useModel(props)}>{props.children}</Publication>
      </View>
    ),
    bindings,
  );
