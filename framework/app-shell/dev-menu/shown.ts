import { showDevMenu } from '@platform/native-constants';
import { createContext } from 'react';

export const shouldShowDevMenu = () => showDevMenu;

/** Whether the enclosing screen has its badge, and the way to take it off or put it back. */
export const IsDevMenuShown = createContext(shouldShowDevMenu());
export const ToggleDevMenu = createContext(() => {});
