/*
 * Lays out the page with its bars and drawers, and gives the components inside it the functions
 * that toggle the drawers. The open flags come from useDrawers; from them the provider derives
 * which drawer counts as open, and this decides whether the page is covered, shifted and inert.
 * The drawer last opened is remembered, so that closing is animated with its options.
 */
import { FailureBoundary, type FailureProps } from '@framework/app-shell/modals/FailureBoundary';
import { elementRef } from '@framework/components/element-ref';
import { InjectedContextProvider } from '@framework/injector';
import { useLayer } from '@platform/navigation/layers';
import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { browserStyle } from './browser-style';
import { WEB_SHELL_CONTEXT_TOKEN } from './context';
import { DrawerContainer } from './DrawerContainer';
import { useDrawerOptions } from './drawer';
import { Overlay } from './Overlay';
import type { WebShellParts } from './parts';
import { useDrawers } from './use-drawers';
import { useReturnedFocus } from './use-returned-focus';

interface WebShellProps extends WebShellParts {
  /** Shown in a drawer that couldn't be drawn. A header or a footer is missing then. */
  failure?: ComponentType<FailureProps>;
  children?: ReactNode;
}

/**
 * Each bar has a boundary of its own, so a header that fails to draw doesn't take the screens or
 * the footer with it.
 */
const Bar = ({ bar: Content }: { bar?: ComponentType }) =>
  Content && (
    <FailureBoundary>
      <Content />
    </FailureBoundary>
  );

/** The page with a header, a footer and a drawer at either side, of which each may be missing. */
export function WebShellProvider({
  header,
  footer,
  leftDrawer,
  rightDrawer,
  failure,
  children,
}: WebShellProps) {
  const { isLeftOpen, isRightOpen, shell, closeAll } = useDrawers();
  // The right drawer wins if both flags are set. A flag whose drawer is missing yields undefined,
  // so it can't cover the page.
  const open = (isRightOpen && rightDrawer) || (isLeftOpen && leftDrawer) || undefined;
  const isCovered = Boolean(open);
  useLayer(isCovered, closeAll);
  useReturnedFocus(isCovered);

  // What has moved for a drawer moves back in the same way.
  const [latest, setLatest] = useState(() => open);
  // A drawer is a component and may be a function, which React would call as an updater if it were
  // passed bare; hence the wrapping arrow. The comparison ends the repeated render that setting
  // state here causes, and a closed drawer leaves the last value standing.
  if (open && open !== latest) setLatest(() => open);
  const { width, animationDuration, slideShell } = useDrawerOptions(latest);
  // With a width of '300px', an open right drawer gives 'calc(-1 * 300px)' and pushes the page
  // left, while a left one gives '300px' and pushes it right.
  const aside = open === rightDrawer ? `calc(-1 * ${width})` : width;
  // The content keeps a width of 100%, so the margin shifts it rather than making it narrower.
  const place = browserStyle({
    marginLeft: isCovered && slideShell ? aside : 0,
    transitionProperty: 'margin-left',
    transitionDuration: animationDuration,
  });

  // Inert takes the covered page out of reach of focus and presses. The overlay lies outside this
  // element and can still be pressed to close the drawer.
  const page = elementRef((element) => {
    element.inert = isCovered;
  });
  return (
    <InjectedContextProvider token={WEB_SHELL_CONTEXT_TOKEN} value={shell}>
      <View style={styles.shell}>
        <View style={[styles.content, place]}>
          <View ref={page} style={styles.page}>
            <Bar bar={header} />
            {children}
            <Bar bar={footer} />
          </View>
          <Overlay isShown={isCovered} drawer={latest} onPress={closeAll} />
        </View>
        {leftDrawer && (
          <DrawerContainer
            position="left"
            drawer={leftDrawer}
            open={isLeftOpen}
            close={() => shell.toggleLeftDrawer(false)}
            failure={failure}
          />
        )}
        {rightDrawer && (
          <DrawerContainer
            position="right"
            drawer={rightDrawer}
            open={isRightOpen}
            close={() => shell.toggleRightDrawer(false)}
            failure={failure}
          />
        )}
      </View>
    </InjectedContextProvider>
  );
}

const styles = StyleSheet.create({
  // What stands beside the page isn't seen.
  shell: { flex: 1, overflow: 'hidden' },
  content: { flex: 1, width: '100%' },
  page: { flex: 1 },
});
