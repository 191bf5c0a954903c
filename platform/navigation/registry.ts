import { Emitter } from '@platform/emitter';
import type { ComponentType } from 'react';
import type { Options, Props, StaticOptions } from './types';

type Screen = ComponentType<Props & { componentId: string }>;

const providers = new Map<string, () => Screen>();
const components = new Map<string, Screen>();
const options = new Map<string, StaticOptions>();

/** Told whenever a name gains a component: a screen may be registered after it was shown. */
export const componentRegistered = new Emitter<string>();

export function registerComponent(
  name: string,
  provide: () => ComponentType<never>,
  screenOptions: StaticOptions = {},
) {
  providers.set(name, provide as () => Screen);
  components.delete(name);
  options.set(name, screenOptions);
  componentRegistered.emit(name);
}

export const isRegistered = (name: string): boolean => providers.has(name);

/** The provider runs once, when its component is first drawn. */
export function findComponent(name: string): Screen | undefined {
  const component = components.get(name) ?? providers.get(name)?.();
  if (component) components.set(name, component);
  return component;
}

export function staticOptions(name: string, passProps: Props = {}): Options {
  const given = options.get(name) ?? {};
  return typeof given === 'function' ? given(passProps) : given;
}
