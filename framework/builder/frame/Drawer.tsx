/*
 * Draws a published screen that grows to fill its drawer, and answers its CloseDrawer action by
 * calling close.
 */
import { FrameScreen, type FrameScreenProps } from './FrameScreen';

interface DrawerProps extends FrameScreenProps {
  close: () => void;
}

/** Its components close it. */
export const Drawer = ({ close, ...screen }: DrawerProps) => (
  <FrameScreen {...screen} style={{ flexGrow: 1 }} hostActions={{ CloseDrawer: close }} />
);
