import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export interface DrawerOptions {
  /** With a unit, such as "60%" and "0.3s". */
  width?: string;
  animationDuration?: string;
  /** Of what covers the page while the drawer is open. */
  overlayOpacity?: number;
  backgroundColor?: ColorValue;
  /** The page moves aside. */
  slideShell?: boolean;
  /** Of the drawer's container. */
  style?: StyleProp<ViewStyle>;
}

export type DrawerComponent = ComponentType<{ close: () => void }> & { options?: DrawerOptions };

export const makeDrawer = (component: DrawerComponent, options: DrawerOptions): DrawerComponent =>
  Object.assign(component, { options });

export const useDrawerOptions = (drawer?: DrawerComponent) => {
  const options = drawer?.options ?? {};
  const { width = '60%', animationDuration = '0.3s', overlayOpacity = 0.5 } = options;
  const { backgroundColor = 'black', slideShell, style } = options;
  return { width, animationDuration, overlayOpacity, backgroundColor, slideShell, style };
};
