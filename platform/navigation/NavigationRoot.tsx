import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useDeferredValue, useEffect, useState } from 'react';
import { Image, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import './browser-history';
import './double-click';
import './keyboard';
import './unselected-tabs';
import './wheel';
import { columnStyle } from '@platform/app-window';
import { Arrival } from './arrival';
import { changed, commit, getTree, tellLaunched } from './commands';
import { getFrame } from './frame';
import { containerKey, fromNavigatorState, toNavigatorState } from './navigator-state';
import { OverlayLayer } from './OverlayLayer';
import { screenOptions, tabOptions } from './options';
import { RegisteredComponent, ScreenHost } from './ScreenHost';
import { TopBar } from './TopBar';
import { type ScreenNode, screensOf, type Tree, visibleScreens } from './tree';
import type { ModalPresentation, Options } from './types';
import { useFromTree, useLookFromTree, useNavigationTree } from './use-navigation-store';

const Root = createNativeStackNavigator();
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

const container = createNavigationContainerRef();

// See-through modals would be painted over by the background of a theme.
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

const TAB_BAR_HEIGHT = 56;
/** That of a tab's label with the room that Android gives its font. */
const TAB_LABEL_HEIGHT = 18;
/** What a browser calls the page before a screen does; there is none on phones. */
const appTitle = globalThis.document?.title ?? '';

const presentations: Record<ModalPresentation, NativeStackNavigationOptions['presentation']> = {
  fullScreen: 'fullScreenModal',
  pageSheet: 'modal',
  formSheet: 'formSheet',
  overFullScreen: 'transparentModal',
  overCurrentContext: 'transparentModal',
};

/** How a screen stands in its navigator; a modal's animations have names of their own. */
function lookOf(tree: Tree, screen: ScreenNode, isModal: boolean) {
  const options = screenOptions(tree, screen);
  const { topBar, layout, statusBar, animations, modalPresentationStyle } = options;
  const animation = animations?.[isModal ? 'showModal' : 'push']?.enabled === false ? 'none' : 'default';
  const presentation = isModal ? presentations[modalPresentationStyle ?? 'pageSheet'] : undefined;
  return {
    // A modal without a stack has no top bar.
    headerShown: !isModal && topBar?.visible !== false,
    headerTransparent: topBar?.drawBehind,
    contentStyle: {
      backgroundColor:
        layout?.componentBackgroundColor ??
        (presentation === 'transparentModal' ? 'transparent' : layout?.backgroundColor),
    },
    animation,
    presentation,
    statusBarStyle: statusBar?.style,
    statusBarHidden: statusBar?.visible === undefined ? undefined : !statusBar.visible,
  } satisfies NativeStackNavigationOptions;
}

/** Describes screens to their navigator, which draws all of them anew when one looks otherwise. */
function useScreenOptions(isModal = false) {
  const looks = useLookFromTree((tree) =>
    Object.fromEntries(screensOf(tree).map((screen) => [screen.id, lookOf(tree, screen, isModal)])),
  );
  return ({ route: { key } }: { route: { key: string } }): NativeStackNavigationOptions => {
    const look = looks[key];
    return look ? { ...look, header: () => <TopBar id={key} /> } : { headerShown: false };
  };
}

const Screen = ({ route }: { route: { key: string } }) => <ScreenHost id={route.key} />;

const ModalScreen = ({ route }: { route: { key: string } }) => (
  <Arrival>
    <ScreenHost id={route.key} />
  </Arrival>
);

function StackNavigator() {
  return (
    <Stack.Navigator screenOptions={useScreenOptions()}>
      <Stack.Screen name="screen" component={Screen} />
    </Stack.Navigator>
  );
}

function describeTab(
  { bottomTab: tab = {}, bottomTabs: bar = {} }: Options,
  height: number,
  isSelected: boolean,
): BottomTabNavigationOptions {
  const textColor = isSelected ? tab.selectedTextColor : tab.textColor;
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
      fontSize: (isSelected && tab.selectedFontSize) || tab.fontSize,
      // Without one of its own, a label has the icon's.
      ...(textColor && { color: textColor }),
      marginHorizontal: -5,
      maxWidth: '120%',
    },
    tabBarLabelPosition: 'below-icon',
    tabBarStyle: {
      display: bar.visible === false ? 'none' : 'flex',
      height,
      backgroundColor: bar.backgroundColor,
    },
  };
}

/** With larger texts the labels need more room. iPhones keep them as they are, and show one large while it is held. */
function useTabBarHeight() {
  const { bottom } = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();
  const labelScale = Platform.OS === 'ios' ? 1 : fontScale;
  return TAB_BAR_HEIGHT + (labelScale - 1) * TAB_LABEL_HEIGHT + bottom;
}

function TabsNavigator({ route }: { route: { key: string } }) {
  const height = useTabBarHeight();
  // A root that is being replaced is drawn once more, with its own tabs.
  const [names] = useState(() => getTree().root?.stacks.map((stack) => stack.id) ?? []);
  const looks = useLookFromTree((tree) => {
    const isCurrent = tree.root && containerKey(tree.root.generation, tree.root.id) === route.key;
    if (!isCurrent) return {};
    return Object.fromEntries(
      names.map((name): [string, Options] => {
        const { bottomTab, bottomTabs } = tabOptions(tree, name);
        return [name, { bottomTab, bottomTabs }];
      }),
    );
  });
  return (
    <Tabs.Navigator
      screenOptions={({ route: { name }, navigation }) =>
        looks[name] ? describeTab(looks[name], height, navigation.isFocused()) : {}
      }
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

function Overlays() {
  const tree = useNavigationTree();
  if (tree.overlays.length === 0) return null;
  const overlays = tree.overlays.map((screen) => {
    const { overlay, layout } = screenOptions(tree, screen);
    const isOpen = overlay?.interceptTouchOutside === false;
    return { screen, isOpen, backgroundColor: layout?.componentBackgroundColor };
  });
  return (
    <OverlayLayer isModal={!overlays.every(({ isOpen }) => isOpen)}>
      {overlays.map(({ screen, isOpen, backgroundColor }) => (
        <View key={screen.id} style={[isOpen ? styles.openOverlay : styles.overlay, { backgroundColor }]}>
          <RegisteredComponent screen={screen} />
        </View>
      ))}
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

function Navigators() {
  useEffect(() => changed.subscribe(draw), []);
  const [initialState] = useState(() => toNavigatorState(getTree()));
  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      initialState={initialState}
      linking={{ enabled: false, prefixes: [] }}
      documentTitle={{ enabled: false }}
      onReady={draw}
      onStateChange={takeOver}
    >
      <Root.Navigator screenOptions={{ headerShown: false }}>
        <Root.Screen name="tabs" component={TabsNavigator} />
        <Root.Screen name="stack" component={StackNavigator} />
        <Root.Screen name="screen" component={ModalScreen} options={useScreenOptions(true)} />
      </Root.Navigator>
    </NavigationContainer>
  );
}

/** Lets a browser call the page what the screen in view is called. */
function PageTitle() {
  const title = useFromTree((tree) => {
    const id = visibleScreens(tree).at(-1);
    const screen = screensOf(tree).find((one) => one.id === id);
    const { topBar, bottomTab } = screen ? screenOptions(tree, screen) : {};
    return topBar?.title?.text || bottomTab?.text || appTitle;
  });
  useEffect(() => {
    if (globalThis.document) document.title = title;
  }, [title]);
  return null;
}

/** The view of the whole app. Until a root is set, what stands for the app in the page is seen through it. */
export function NavigationRoot() {
  const Frame = getFrame();
  // Drawing all of it in one go would hold up the page, and whoever touches it.
  const hasRoot = useDeferredValue(useFromTree((tree) => tree.root !== undefined));
  useEffect(tellLaunched, []);
  return (
    <View style={[styles.ground, hasRoot && styles.shownGround]}>
      <View style={[styles.app, hasRoot && styles.shownApp]}>
        {hasRoot ? (
          <Frame>
            <Navigators />
          </Frame>
        ) : null}
        <Overlays />
        <PageTitle />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  app: columnStyle,
  // Seen beside the app, in a wide browser window.
  shownGround: { backgroundColor: '#f2f2f2' },
  shownApp: { backgroundColor: 'white' },
  overlay: StyleSheet.absoluteFill,
  openOverlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
