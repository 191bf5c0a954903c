/*
 * Holds whether the badge is shown and passes both the flag and its toggle down through contexts.
 */
import { type ReactNode, useCallback, useState } from 'react';
import { IsDevMenuShown, shouldShowDevMenu, ToggleDevMenu } from './shown';
import { Version } from './Version';

/** A screen with the badge on it. */
export function VersionOverlay({ children }: { children?: ReactNode }) {
  const [isShown, setShown] = useState(shouldShowDevMenu);
  // The updater reads the latest state, so this function can stay the same between renders.
  const toggle = useCallback(() => setShown((wasShown) => !wasShown), []);
  return (
    <IsDevMenuShown value={isShown}>
      <ToggleDevMenu value={toggle}>
        {children}
        {isShown && <Version />}
      </ToggleDevMenu>
    </IsDevMenuShown>
  );
}
