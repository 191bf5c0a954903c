import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayLayerProps } from './OverlayLayer';

/** Modals are windows of their own on iOS; only a full-window overlay stands above them. */
export const OverlayLayer = ({ isModal, children }: OverlayLayerProps) => (
  // Screen readers would reach nothing else while a toast stands.
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
);
