import type { ColorValue, ImageSourcePropType, TextStyle } from 'react-native';

// biome-ignore lint/suspicious/noExplicitAny: what a screen is given is between its opener and the screen
export type Props = Record<string, any>;

/** A component that was registered under a name, drawn as a part of the navigation chrome. */
export interface ComponentPart {
  name: string;
  passProps?: Props;
}

export interface TopBarButton {
  id: string;
  icon?: ImageSourcePropType;
  color?: ColorValue;
  text?: string;
  accessibilityLabel?: string;
  /** Drawn in place of the icon. */
  component?: ComponentPart;
}

export interface BarText
  extends Pick<
    TextStyle,
    'color' | 'fontFamily' | 'fontSize' | 'fontWeight' | 'letterSpacing' | 'lineHeight'
  > {
  text?: string;
  alignment?: 'center' | 'fill';
  /** Drawn in place of the text. */
  component?: ComponentPart & { alignment?: 'center' | 'fill' };
}

export interface TopBarOptions {
  visible?: boolean;
  /** The screen begins under the bar instead of below it. */
  drawBehind?: boolean;
  noBorder?: boolean;
  elevation?: number;
  background?: { color?: ColorValue };
  backButton?: {
    visible?: boolean;
    showTitle?: boolean;
    /** "Back" unless an app speaks another language. */
    title?: string;
    icon?: ImageSourcePropType;
    color?: ColorValue;
    accessibilityLabel?: string;
  };
  title?: BarText;
  subtitle?: BarText;
  leftButtons?: TopBarButton[];
  rightButtons?: TopBarButton[];
}

export interface BottomTabOptions {
  text?: string;
  icon?: ImageSourcePropType;
  /** In place of the icon while the tab is selected. */
  selectedIcon?: ImageSourcePropType;
  badge?: string;
  badgeColor?: ColorValue;
  iconColor?: ColorValue;
  selectedIconColor?: ColorValue;
  textColor?: ColorValue;
  selectedTextColor?: ColorValue;
  fontFamily?: string;
  fontSize?: number;
  selectedFontSize?: number;
  /** A press on the selected tab leads back to its first screen, unless this is false. */
  popToRoot?: boolean;
}

export interface BottomTabsOptions {
  /** Merged into any element of the tab root, it selects that tab. */
  currentTabIndex?: number;
  visible?: boolean;
  backgroundColor?: ColorValue;
  hideShadow?: boolean;
  translucent?: boolean;
  titleDisplayMode?: 'alwaysShow' | 'alwaysHide' | 'showWhenActive';
}

export type ModalPresentation =
  'fullScreen' | 'pageSheet' | 'formSheet' | 'overFullScreen' | 'overCurrentContext';

export interface Options {
  topBar?: TopBarOptions;
  bottomTab?: BottomTabOptions;
  bottomTabs?: BottomTabsOptions;
  layout?: { backgroundColor?: ColorValue; componentBackgroundColor?: ColorValue };
  /** An overlay takes every touch unless this is false; then touches beside its content reach the screen. */
  overlay?: { interceptTouchOutside?: boolean };
  modalPresentationStyle?: ModalPresentation;
  animations?: Partial<Record<'push' | 'pop' | 'showModal' | 'dismissModal', { enabled?: boolean }>>;
  statusBar?: { visible?: boolean; style?: 'light' | 'dark'; backgroundColor?: ColorValue };
}

/** Those that a component is registered with. */
export type StaticOptions = Options | ((passProps: Props) => Options);

/** Where a screen stands in a browser's address bar, what it was opened with, and how to open it anew. */
export interface ScreenAddress {
  url: string;
  data?: Props;
  reopen: () => void;
}

export interface ComponentLayout {
  name: string;
  id?: string;
  passProps?: Props;
  options?: Options;
  address?: ScreenAddress;
}

export interface StackLayout {
  id?: string;
  children: Array<{ component: ComponentLayout }>;
  options?: Options;
}

export type Layout = { component: ComponentLayout } | { stack: StackLayout } | ComponentLayout;

export type RootLayout =
  | { stack: StackLayout }
  | { bottomTabs: { id?: string; options?: Options; children: Array<{ stack: StackLayout }> } };

export interface ScreenEvent {
  componentId: string;
  componentName: string;
  passProps: Props;
}

export interface ButtonEvent {
  componentId: string;
  buttonId: string;
}
