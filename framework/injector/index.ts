export { InjectedContextProvider, useDependency, useDependencyContext } from './contexts';
export { Injectable, InjectionToken, Injector, type Provider } from './injector';
