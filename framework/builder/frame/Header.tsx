import { useWebShell } from '@framework/app-shell/web-shell/context';
import { FrameScreen, type FrameScreenProps } from './FrameScreen';

/** Its components open the drawers. */
export function Header(screen: FrameScreenProps) {
  const { toggleLeftDrawer, toggleRightDrawer } = useWebShell();
  return (
    <FrameScreen
      {...screen}
      hostActions={{
        // False means the same as nothing: the drawer changes.
        ToggleLeftDrawer: (isOpen) => toggleLeftDrawer(Boolean(isOpen) || undefined),
        ToggleRightDrawer: (isOpen) => toggleRightDrawer(Boolean(isOpen) || undefined),
      }}
    />
  );
}
