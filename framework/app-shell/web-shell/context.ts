import { InjectionToken, Injector, useDependencyContext } from '@framework/injector';
import { type Context, createContext } from 'react';

/** The drawers beside the screens. Without a flag they open when they are closed, and close when they are open. */
export interface WebShell {
  toggleLeftDrawer: (isOpen?: boolean) => void;
  toggleRightDrawer: (isOpen?: boolean) => void;
}

/** Where nothing stands around the screens, as on phones. */
export const dummyShell: WebShell = { toggleLeftDrawer: () => {}, toggleRightDrawer: () => {} };

export const WEB_SHELL_CONTEXT_TOKEN = new InjectionToken<Context<WebShell>>('WEB_SHELL_CONTEXT_TOKEN');
export const WebShellContext = createContext(dummyShell);
Injector.provide({ provide: WEB_SHELL_CONTEXT_TOKEN, useValue: WebShellContext });

export const useWebShell = (): WebShell => useDependencyContext(WEB_SHELL_CONTEXT_TOKEN) ?? dummyShell;
