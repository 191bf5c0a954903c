import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useDeferredValue, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import './browser-history';
import './double-click';
import './keyboard';
import './unselected-tabs';
import { columnStyle } from '@platform/app-window';
import { changed, commit, getTree, tellLaunched } from './commands';
import { getFrame } from './frame';
import { containerKey, fromNavigatorState, toNavigatorState } from './navigator-state';
import { OverlayLayer } from './OverlayLayer';
import { screenOptions, tabOptions } from './options';
import { RegisteredComponent, ScreenHost } from './ScreenHost';
import { TopBar } from './TopBar';
import { screensOf, type Tree } from './tree';
import type { ModalPresentation } from './types';
import { useNavigationTree } from './use-navigation-store';

const Root = createNativeStackNavigator();
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

const container = createNavigationContainerRef();

// See-through modals would be painted over by the background of a theme.
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

const TAB_BAR_HEIGHT = 56;
/** What a browser calls the page before a screen does; there is none on phones. */
const appTitle = globalThis.document?.title;

const presentations: Record<ModalPresentation, NativeStackNavigationOptions['presentation']> = {
  fullScreen: 'fullScreenModal',
  pageSheet: 'modal',
  formSheet: 'formSheet',
  overFullScreen: 'transparentModal',
  overCurrentContext: 'transparentModal',
};

/** Options of a screen in the words of the navigator; a modal's animations have names of their own. */
function describeScreen(tree: Tree, id: string, isModal = false): NativeStackNavigationOptions {
  const screen = screensOf(tree).find((one) => one.id === id);
  if (!screen) return { headerShown: false };
  const options = screenOptions(tree, screen);
  const { topBar, bottomTab, layout, statusBar, animations, modalPresentationStyle } = options;
  const animation = animations?.[isModal ? 'showModal' : 'push']?.enabled === false ? 'none' : 'default';
  const presentation = isModal ? presentations[modalPresentationStyle ?? 'pageSheet'] : undefined;
  return {
    // What a browser calls the page.
    title: topBar?.title?.text || bottomTab?.text || appTitle,
    // A modal without a stack has no top bar.
    headerShown: !isModal && topBar?.visible !== false,
    headerTransparent: topBar?.drawBehind,
    header: () => <TopBar screen={screen} />,
    contentStyle: {
      backgroundColor:
        layout?.componentBackgroundColor ??
        (presentation === 'transparentModal' ? 'transparent' : layout?.backgroundColor),
    },
    animation,
    presentation,
    statusBarStyle: statusBar?.style,
    statusBarHidden: statusBar?.visible === undefined ? undefined : !statusBar.visible,
  };
}

const Screen = ({ route }: { route: { key: string } }) => <ScreenHost id={route.key} />;

function StackNavigator() {
  const tree = useNavigationTree();
  return (
    <Stack.Navigator screenOptions={({ route }) => describeScreen(tree, route.key)}>
      <Stack.Screen name="screen" component={Screen} />
    </Stack.Navigator>
  );
}

function describeTab(tree: Tree, name: string, bottomInset: number): BottomTabNavigationOptions {
  const { bottomTab: tab = {}, bottomTabs: bar = {} } = tabOptions(tree, name);
  return {
    headerShown: false,
    tabBarLabel: tab.text ?? '',
    tabBarIcon: ({ color, size, focused }) =>
      tab.icon && (
        <Image
          source={(focused && tab.selectedIcon) || tab.icon}
          tintColor={color}
          resizeMode="contain"
          style={{ width: size, height: size }}
        />
      ),
    tabBarBadge: tab.badge || undefined,
    // Beside the icon, whose corner it covers, however many digits it has.
    tabBarBadgeStyle: { backgroundColor: tab.badgeColor, top: -2, start: 20, end: 'auto' },
    tabBarActiveTintColor: tab.selectedIconColor as string | undefined,
    tabBarInactiveTintColor: tab.iconColor as string | undefined,
    // On the narrowest phones a label needs the padding of its tab as well.
    tabBarLabelStyle: {
      fontFamily: tab.fontFamily,
      fontSize: tab.fontSize,
      marginHorizontal: -5,
      maxWidth: '120%',
    },
    tabBarLabelPosition: 'below-icon',
    tabBarStyle: {
      display: bar.visible === false ? 'none' : 'flex',
      height: TAB_BAR_HEIGHT + bottomInset,
      backgroundColor: bar.backgroundColor,
    },
  };
}

function TabsNavigator({ route }: { route: { key: string } }) {
  const tree = useNavigationTree();
  const { bottom } = useSafeAreaInsets();
  // A root that is being replaced is drawn once more, with its own tabs.
  const [names] = useState(() => tree.root?.stacks.map((stack) => stack.id) ?? []);
  const isCurrent = tree.root && containerKey(tree.root.generation, tree.root.id) === route.key;
  return (
    <Tabs.Navigator
      screenOptions={({ route: tab }) => (isCurrent ? describeTab(tree, tab.name, bottom) : {})}
      screenListeners={({ route: tab }) => ({
        tabPress(event) {
          const isSelected = names.indexOf(tab.name) === getTree().root?.selected;
          // The navigators would lead to the first screen of the tab.
          if (isSelected && tabOptions(getTree(), tab.name).bottomTab?.popToRoot === false)
            event.preventDefault();
        },
      })}
    >
      {names.map((name) => (
        <Tabs.Screen key={name} name={name} component={StackNavigator} />
      ))}
    </Tabs.Navigator>
  );
}

function Overlays({ tree }: { tree: Tree }) {
  if (tree.overlays.length === 0) return null;
  return (
    <OverlayLayer>
      {tree.overlays.map((overlay) => {
        const { overlay: touches, layout } = screenOptions(tree, overlay);
        return (
          <View
            key={overlay.id}
            style={[
              touches?.interceptTouchOutside === false ? styles.openOverlay : styles.overlay,
              { backgroundColor: layout?.componentBackgroundColor },
            ]}
          >
            <RegisteredComponent screen={overlay} />
          </View>
        );
      })}
    </OverlayLayer>
  );
}

/** The tree that the navigators hold already. */
let drawn: Tree | undefined;

/** Writes the tree into the navigators. */
function draw() {
  const tree = getTree();
  if (!container.isReady() || (tree.root === drawn?.root && tree.modals === drawn?.modals)) return;
  drawn = tree;
  container.resetRoot(toNavigatorState(tree));
}

/** Takes what a gesture, the back key or the tab bar changed in the navigators back into the tree. */
function takeOver() {
  const state = container.getRootState();
  const tree = getTree();
  const next = state ? fromNavigatorState(tree, state) : tree;
  if (next === tree) return;
  drawn = next;
  commit(next);
}

function Navigators({ tree }: { tree: Tree }) {
  useEffect(() => changed.subscribe(draw), []);
  const [initialState] = useState(() => toNavigatorState(tree));
  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      initialState={initialState}
      linking={{ enabled: false, prefixes: [] }}
      onReady={draw}
      onStateChange={takeOver}
    >
      <Root.Navigator screenOptions={{ headerShown: false }}>
        <Root.Screen name="tabs" component={TabsNavigator} />
        <Root.Screen name="stack" component={StackNavigator} />
        <Root.Screen
          name="screen"
          component={Screen}
          options={({ route }) => describeScreen(tree, route.key, true)}
        />
      </Root.Navigator>
    </NavigationContainer>
  );
}

/** The view of the whole app. It stays empty until a root is set. */
export function NavigationRoot() {
  const tree = useNavigationTree();
  const Frame = getFrame();
  // Drawing all of it in one go would hold up the page, and whoever touches it.
  const hasRoot = useDeferredValue(tree.root !== undefined);
  useEffect(tellLaunched, []);
  return (
    <View style={styles.ground}>
      <View style={styles.app}>
        {hasRoot ? (
          <Frame>
            <Navigators tree={tree} />
          </Frame>
        ) : null}
        <Overlays tree={tree} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Seen beside the app, in a wide browser window.
  ground: { flex: 1, backgroundColor: '#f2f2f2' },
  app: { ...columnStyle, backgroundColor: 'white' },
  overlay: StyleSheet.absoluteFill,
  openOverlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
