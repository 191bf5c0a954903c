/*
 * Keeps the open state of the two drawers together with the functions that change it. These
 * functions are made once, in state initialisers, so they stay the same between renders and the
 * navigator's listener is not renewed each time.
 */
import { useNavigator } from '@framework/app-shell/router';
import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import type { WebShell } from './context';

/**
 * Given a boolean it sets that state; called with nothing it flips the latest one.
 */
const toggle = (setOpen: Dispatch<SetStateAction<boolean>>) => (isOpen?: boolean) =>
  setOpen((wasOpen) => isOpen ?? !wasOpen);

/** Which drawers are open. Whatever brings another screen closes them. */
export function useDrawers() {
  const [isLeftOpen, setLeftOpen] = useState(false);
  const [isRightOpen, setRightOpen] = useState(false);
  const [shell] = useState<WebShell>(() => ({
    toggleLeftDrawer: toggle(setLeftOpen),
    toggleRightDrawer: toggle(setRightOpen),
  }));
  const [closeAll] = useState(() => () => {
    setLeftOpen(false);
    setRightOpen(false);
  });
  const navigator = useNavigator();
  useEffect(() => navigator.listen(closeAll), [navigator, closeAll]);
  return { isLeftOpen, isRightOpen, shell, closeAll };
}
