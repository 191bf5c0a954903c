import { elementRef } from '@framework/components/element-ref';
import { nativeDriver } from '@framework/components/native-driver';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** How slides look that aren't active. */
export interface SlideLook {
  inactiveSlideScale?: number;
  inactiveSlideOpacity?: number;
}

interface SlideFrameProps {
  isActive: boolean;
  /** It only fills the end of an endless row: readers and keyboards have the slide itself. */
  isCopy: boolean;
  look: SlideLook;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Springs from one look to the other. */
export function SlideFrame({ isActive, isCopy, look, style, children }: SlideFrameProps) {
  const { inactiveSlideScale: scale = 1, inactiveSlideOpacity: opacity = 1 } = look;
  const [activity] = useState(() => new Animated.Value(isActive ? 1 : 0));
  const isChanging = scale !== 1 || opacity !== 1;
  useEffect(() => {
    if (!isChanging) return;
    Animated.spring(activity, { toValue: isActive ? 1 : 0, useNativeDriver: nativeDriver }).start();
  }, [activity, isActive, isChanging]);
  const between = (inactive: number) =>
    activity.interpolate({ inputRange: [0, 1], outputRange: [inactive, 1] });
  return (
    <View
      ref={elementRef((element) => {
        element.inert = isCopy;
      })}
      aria-hidden={isCopy}
      style={style}
    >
      {/* By itself: a browser would snap to where a smaller slide begins. */}
      <Animated.View
        style={[
          styles.slide,
          isChanging && { opacity: between(opacity), transform: [{ scale: between(scale) }] },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

// All are as high as the highest.
const styles = StyleSheet.create({ slide: { flexGrow: 1 } });
