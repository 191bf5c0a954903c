import { useWindowDimensions } from 'react-native';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./app-window'), typeof import('./app-window.web')>;

/** On a wide screen the app stays a phone's width: its pictures fill that width. */
const maxWidth = 480;

export const columnStyle = { flex: 1, width: '100%', maxWidth, marginHorizontal: 'auto' } as const;

export function useAppWindow() {
  const { width, height } = useWindowDimensions();
  return { width: Math.min(width, maxWidth), height };
}
