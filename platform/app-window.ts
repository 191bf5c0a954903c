import { useWindowDimensions } from 'react-native';

export interface AppWindow {
  width: number;
  height: number;
}

/** The room that the app has, in points. It changes when the device is turned. */
export const useAppWindow = (): AppWindow => useWindowDimensions();

/** How wide the app may get. */
export const maxAppWidth: number | undefined = undefined;
