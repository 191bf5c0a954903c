import { nativeDriver } from '@framework/components/native-driver';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

export interface ItemFadeOptions<Item> {
  /** Called when another item has taken the place of the current one. */
  itemUpdated?: (before: Item | undefined, now: Item | undefined, page: number, fadeIn: () => void) => void;
  /** Asked instead of that: whether the new item is faded in. */
  itemsAreEqual?: (before: Item | undefined, now: Item | undefined) => boolean;
}

/** The opacity of a carousel that fades in at first, and when its current item is replaced. */
export function useItemFade<Item>(
  data: readonly Item[] | undefined,
  page: number,
  { itemUpdated, itemsAreEqual }: ItemFadeOptions<Item>,
): Animated.Value {
  const [opacity] = useState(() => new Animated.Value(itemUpdated || itemsAreEqual ? 0 : 1));
  useEffect(() => {
    const easing = Easing.in(Easing.cubic);
    Animated.timing(opacity, { toValue: 1, easing, useNativeDriver: nativeDriver }).start();
  }, [opacity]);
  const fadeIn = () => {
    opacity.setValue(0);
    Animated.timing(opacity, { toValue: 1, useNativeDriver: nativeDriver }).start();
  };

  const previous = useRef(data);
  const compare = useEffectEvent((newData: typeof data) => {
    const before = previous.current?.[page];
    const now = newData?.[page];
    previous.current = newData;
    if (before === now) return;
    if (!itemsAreEqual) itemUpdated?.(before, now, page, fadeIn);
    else if (itemsAreEqual(before, now)) fadeIn();
  });
  useEffect(() => compare(data), [data]);
  return opacity;
}
