import { type Context, type ReactNode, use, useState } from 'react';
import { type InjectionToken, Injector } from './injector';

/** What a token holds, looked up once for the life of the component. */
export function useDependency<Value>(token: InjectionToken<Value>): Value | undefined {
  const [found, setFound] = useState(() => ({ token, value: Injector.get(token) }));
  if (found.token === token) return found.value;
  const next = { token, value: Injector.get(token) };
  setFound(next);
  return next.value;
}

/** The current value of the context that a token holds. */
export function useDependencyContext<Value>(token: InjectionToken<Context<Value>>): Value | undefined {
  const context = useDependency(token);
  return context && use(context);
}

interface ProviderProps<Value> {
  token: InjectionToken<Context<Value>>;
  value: Value;
  children?: ReactNode;
}

/** Provides a value through the context that a token holds; without one the children stand alone. */
export function InjectedContextProvider<Value>({ token, value, children }: ProviderProps<Value>) {
  const Provider = useDependency(token);
  return Provider ? <Provider value={value}>{children}</Provider> : children;
}
