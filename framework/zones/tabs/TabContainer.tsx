import { pipe } from '@framework/cellary/functions';
import { elementRef } from '@framework/components/element-ref';
import { withConditional } from '@framework/data-binding';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTabContext } from './tab-context';

/** Lays its tabs side by side and shifts them until the current one is in view. */
function BaseTabContainer({ style, children, ...props }: ViewProps) {
  const { currentTab, tabCount, oneTabWidth, setOneTabWidth } = useTabContext();
  const shift = (currentTab - 1) * oneTabWidth;
  return (
    <View
      {...props}
      ref={useAnchorRef(props.nativeID)}
      style={styles.window}
      onLayout={({ nativeEvent }) => setOneTabWidth(nativeEvent.layout.width)}
    >
      <View
        ref={elementRef((strip) => disableOutOfView(strip, shift, oneTabWidth))}
        style={[styles.strip, { width: oneTabWidth * tabCount, right: shift }]}
      >
        {children}
      </View>
    </View>
  );
}

export const TabContainer = pipe(BaseTabContainer, withConditional());

/** A browser would scroll to a field out of view that the keyboard leads to, and leave the tabs out of place. */
function disableOutOfView(strip: HTMLElement, from: number, width: number) {
  for (const tab of strip.children) {
    if (!(tab instanceof HTMLElement)) continue;
    const visible = Math.min(tab.offsetLeft + tab.offsetWidth, from + width) - Math.max(tab.offsetLeft, from);
    // Widths are rounded.
    tab.inert = visible <= 1;
  }
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', width: '100%' },
  strip: { position: 'relative', top: 0, flexDirection: 'row' },
});
