/** The screens of the app: what is shown, and what the shopper does to it. */
export { barStyle } from './bar-style';
export { reloadedData } from './browser-history';
export {
  bindComponent,
  canGoBack,
  changed,
  currentScreen,
  dismissAllModals,
  dismissModal,
  dismissOverlay,
  isShown,
  mergeOptions,
  onButtonPressed,
  onLaunched,
  pop,
  popTo,
  popToRoot,
  push,
  replaceScreen,
  screenAppeared,
  screenDisappeared,
  screenRemoved,
  setDefaultOptions,
  setRoot,
  setStackRoot,
  showModal,
  showOverlay,
  updateProps,
} from './commands';
export { firstScreen, quiet, settled, useSettled } from './first-screen';
export { setFrame } from './frame';
export { NavigationRoot } from './NavigationRoot';
export { RestingView } from './RestingView';
export { isRegistered, registerComponent } from './registry';
export { useHoldAppearance, useIsInView } from './ScreenHost';
export { onScreenAppear, onScreenDisappear } from './screen-events';
export { useTopBarPress } from './TopBar';
export type * from './types';
