import { Loading } from '@framework/components/Loading';
import type { SamePort } from '@platform/port';
import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { type RefreshControlProps, StyleSheet, View } from 'react-native';

export type Port = SamePort<typeof import('./PullToRefresh'), typeof import('./PullToRefresh.web')>;

/** In points. */
const FAR_ENOUGH = 80;

/** Is given the list as its child. */
export function PullToRefresh({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const refresh = useEffectEvent(() => onRefresh?.());
  useEffect(() => {
    const element: unknown = box.current;
    const list = element instanceof HTMLElement && element.firstElementChild;
    if (!(list instanceof HTMLElement)) return;
    // Else the browser takes the pull for one on the whole page, and loads that anew.
    list.style.overscrollBehaviorY = 'contain';
    let start: number | undefined;
    list.addEventListener('touchstart', ({ touches }) => {
      start = list.scrollTop <= 0 ? touches[0]?.clientY : undefined;
    });
    list.addEventListener('touchend', ({ changedTouches }) => {
      const end = changedTouches[0]?.clientY ?? 0;
      if (start !== undefined && end - start >= FAR_ENOUGH) refresh();
    });
  }, []);
  return (
    <View ref={box} style={style}>
      {children}
      {refreshing && <Loading color="gray" style={styles.spinner} />}
    </View>
  );
}

const styles = StyleSheet.create({ spinner: { position: 'absolute', top: 16, alignSelf: 'center' } });
