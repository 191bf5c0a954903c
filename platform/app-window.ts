import { useWindowDimensions, type ViewStyle } from 'react-native';

export interface AppWindow {
  width: number;
  height: number;
}

/** The room that the app has, in points. It changes when the device is turned. */
export const useAppWindow = (): AppWindow => useWindowDimensions();

/** The place of the app: the whole window, or the middle of a page that is wider than a phone. */
export const columnStyle: ViewStyle = { flex: 1 };
