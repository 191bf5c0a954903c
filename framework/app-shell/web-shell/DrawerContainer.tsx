/*
 * Draws one drawer at a side of the page and keeps it mounted while it is closed, so that only its
 * place and visibility change.
 */
import { FailureBoundary, type FailureProps } from '@framework/app-shell/modals/FailureBoundary';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { browserStyle } from './browser-style';
import { type DrawerComponent, useDrawerOptions } from './drawer';

interface DrawerContainerProps {
  drawer: DrawerComponent;
  position: 'left' | 'right';
  open: boolean;
  close: () => void;
  /** Shown in place of a drawer that couldn't be drawn. */
  failure?: ComponentType<FailureProps>;
}

/** Slides a drawer in over the edge of the page. */
export function DrawerContainer({
  drawer: Drawer,
  position,
  open,
  close,
  failure: Failure,
}: DrawerContainerProps) {
  const { width, animationDuration, style } = useDrawerOptions(Drawer);
  // The computed key pins the drawer to its side. As visibility is part of the transition, a
  // closing drawer stays visible until its slide has ended.
  const place = browserStyle({
    [position]: 0,
    width,
    // Keeps the keyboard out, once the drawer is gone.
    visibility: open ? 'visible' : 'hidden',
    transitionProperty: 'transform, visibility',
    transitionDuration: animationDuration,
  });
  // The percentage refers to the drawer's own width: a left drawer 300 pixels wide rests 300
  // pixels to the left when closed. An open one has no transform.
  const translateX = position === 'left' ? '-100%' : '100%';
  return (
    <View style={[styles.drawer, place, !open && { transform: [{ translateX }] }, style]}>
      <ScrollView contentContainerStyle={styles.content}>
        <FailureBoundary renderFailure={(retry) => Failure && <Failure retry={retry} close={close} />}>
          <Drawer close={close} />
        </FailureBoundary>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  drawer: { position: 'absolute', top: 0, bottom: 0, backgroundColor: 'white' },
  content: { flexGrow: 1 },
});
