import { useWindowDimensions } from 'react-native';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./app-window'), typeof import('./app-window.web')>;

/** On a wide screen the app stays a phone's width in the middle of the page: its pictures fill that width. */
export const maxAppWidth = 480;

export function useAppWindow() {
  const { width, height } = useWindowDimensions();
  return { width: Math.min(width, maxAppWidth), height };
}
