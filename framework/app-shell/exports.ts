/** Everything that the app shell offers, for the scripts of published screens. The app itself starts with less. */

export {
  Injectable,
  InjectedContextProvider,
  InjectionToken,
  Injector,
  useDependency,
  useDependencyContext,
} from '@framework/injector';
export * from '.';
export { env, envs } from './environment';
export { Navigator, TLApp } from './legacy/shell';
export { makeModal, useModals } from './modals';
export * from './router';
export { pathForScreen } from './router/path-for-screen';
export { buildPath } from './router/route';
export { useButtonEffect } from './router/use-button-effect';
export { API_CONTEXT_TOKEN, APP_CONTEXT_TOKEN, REDUX_CONTEXT_TOKEN, REDUX_STORE_TOKEN } from './tokens';
export { useWebShell, WEB_SHELL_CONTEXT_TOKEN, WebShellContext } from './web-shell/context';
export { makeDrawer } from './web-shell/drawer';
export { WebShellProvider } from './web-shell/WebShellProvider';
export * from './website-support';
