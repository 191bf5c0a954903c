import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Modals are windows of their own on iOS; only a full-window overlay stands above them. */
export function OverlayLayer({ children }: { children: ReactNode }) {
  return <FullWindowOverlay>{children}</FullWindowOverlay>;
}
