import type { ComponentRef } from 'react';
import { useWindowDimensions, type View, type ViewStyle } from 'react-native';

export interface AppWindow {
  width: number;
  height: number;
}

/** The room that the app has, in points. It changes when the device is turned. */
export const useAppWindow = (): AppWindow => useWindowDimensions();

export interface Frame extends AppWindow {
  x: number;
  y: number;
}

/** Where a view stands in the room of the app. */
export const measureInApp = (view: ComponentRef<typeof View>): Promise<Frame> =>
  new Promise((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

/** The place of the app: the whole window, or the middle of a page that is wider than a phone. */
export const columnStyle: ViewStyle = { flex: 1 };
