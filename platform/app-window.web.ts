import type { ComponentRef } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import type { Frame } from './app-window';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./app-window'), typeof import('./app-window.web')>;

/** On a wide screen the app stays a phone's width: its pictures fill that width. */
const maxWidth = 480;

export const columnStyle = { flex: 1, width: '100%', maxWidth, marginHorizontal: 'auto' } as const;

export function useAppWindow() {
  const { width } = useWindowDimensions();
  // The window's is what a phone's keyboard leaves free: pictures would shrink while somebody types.
  return { width: Math.min(width, maxWidth), height: document.documentElement.clientHeight };
}

export const measureInApp = (view: ComponentRef<typeof View>): Promise<Frame> =>
  new Promise((resolve) => {
    view.measureInWindow((x, y, width, height) => {
      const margin = Math.max((window.innerWidth - maxWidth) / 2, 0);
      resolve({ x: x - margin, y, width, height });
    });
  });
