import { useTransition } from '@framework/components/layers/use-transition';
import { type PropsWithChildren, useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { WhiteInboxWrapper } from './WhiteInboxWrapper';

type InboxWrapperProps = PropsWithChildren<{
  /** The place in the list, from 0. */
  animateIndex?: number;
}>;

/** Glides in behind an item. */
function WhiteEdge() {
  const transition = useTransition({ translateX: 0 });
  useEffect(
    () => transition.moveTo({ translateX: 24 }, { delay: 250, duration: 600, easing: 'ease-out' }),
    [transition],
  );
  return <Animated.View style={[styles.edge, transition.style]} />;
}

/** An item of an animated list. Those after the first stand out from what lies behind the list. */
export function InboxWrapper({ animateIndex = 0, children }: InboxWrapperProps) {
  if (animateIndex > 2) return <WhiteInboxWrapper>{children}</WhiteInboxWrapper>;
  return (
    <View>
      {animateIndex > 0 && <WhiteEdge />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, width: 24, height: '100%', backgroundColor: '#fff' },
});
