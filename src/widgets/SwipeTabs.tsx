/*
 * Shows titled pages in a horizontal paging scroll view under a row of tabs. The scroll position
 * leads: a press on a title only scrolls, and the scroll events then move both the animated
 * offset, which fades the titles, and the selected index, which marks the tab and hides the other
 * pages. The measured width sets the page size and the sums on the offset, so a change of width
 * also needs the scroll position corrected.
 */
import { elementRef } from '@framework/components/element-ref';
import { nativeDriver } from '@framework/components/native-driver';
import { useAppWindow } from '@platform/app-window';
import { fonts, palette } from '@src/theme';
import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { BrandText } from './BrandText';
import { Touchable } from './buttons/Touchable';

/**
 * The title is also the React key of the tab and of the page, so titles must differ within one
 * set.
 */
interface Tab {
  title: string;
  content: ReactNode;
}

/** Pages side by side, each below its title: a swipe or a press on a title leads to another one. */
export function SwipeTabs({ tabs }: { tabs: readonly Tab[] }) {
  const pages = useRef<ComponentRef<typeof ScrollView>>(null);
  // The window's width serves until onLayout brings the container's own.
  const [width, setWidth] = useState(useAppWindow().width);
  const [selected, setSelected] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));

  const show = (index: number, animated: boolean) => pages.current?.scrollTo({ x: index * width, animated });
  // As an effect event it reads the latest selection without the effect depending on it; otherwise
  // a swipe would jump once it passed halfway.
  const keepInPlace = useEffectEvent(() => show(selected, false));
  // The offset in points doesn't follow the width: page index 2 begins at 800 with a width of 400
  // but at 600 with 300, so the view has to be moved.
  useEffect(() => {
    if (width > 0) keepInPlace();
  }, [width]);

  const follow = Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
    useNativeDriver: nativeDriver,
    // Rounding changes the selection at the halfway point: with a width of 400, offset 620 gives
    // 1.55 and so index 2.
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setSelected(Math.round(nativeEvent.contentOffset.x / width)),
  });
  /** From half, while another page is in view, to full. */
  const opacityOf = (index: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map((page) => page * width),
      outputRange: [0.5, 1, 0.5],
      extrapolate: 'clamp',
    });

  // Browsers tell of no width while another screen is in view. The tab is to be there afterwards.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setWidth((known) => nativeEvent.layout.width || known);
  return (
    <View style={styles.container} onLayout={measure}>
      <View role="tablist" style={styles.titles}>
        {tabs.map(({ title }, index) => (
          <Touchable
            key={title}
            role="tab"
            aria-selected={index === selected}
            style={[styles.tab, index === selected && styles.selected]}
            onPress={() => show(index, true)}
          >
            <Animated.View style={{ opacity: opacityOf(index) }}>
              <BrandText style={styles.title}>{title}</BrandText>
            </Animated.View>
          </Touchable>
        ))}
      </View>
      <Animated.ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {tabs.map(({ title, content }, index) => (
          <View
            key={title}
            ref={elementRef((element) => {
              // In a browser this keeps focus and presses out of the other pages, which
              // aria-hidden alone doesn't do.
              element.inert = index !== selected;
            })}
            role="tabpanel"
            aria-label={title}
            aria-hidden={index !== selected}
            style={[styles.page, { width }]}
          >
            {content}
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  titles: { flexDirection: 'row' },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 42,
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: palette.bordersPrimary },
  title: { fontFamily: fonts.ghotamMedium, fontSize: 13, letterSpacing: 1 },
  page: { flex: 1 },
});
