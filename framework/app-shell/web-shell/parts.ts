import type { ComponentType } from 'react';
import type { DrawerComponent } from './drawer';

export interface WebShellParts {
  header?: ComponentType;
  footer?: ComponentType;
  leftDrawer?: DrawerComponent;
  rightDrawer?: DrawerComponent;
}

/** Phones never ask for those that have to be loaded. */
export type WebShellSource = WebShellParts | (() => Promise<WebShellParts>);
