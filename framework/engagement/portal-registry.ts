import { Injectable, InjectionToken, Injector } from '@framework/injector';
import type { ComponentType } from 'react';

export const PortalRegistryToken = new InjectionToken<PortalRegistry>('PortalRegistry');

const PortalComponentSymbol = Symbol('PortalComponent');

type PortalComponent = ComponentType & { [PortalComponentSymbol]?: string };

/** The parts of an app that its posts can hold, by the names that editors know them by. */
export class PortalRegistry {
  /** Whoever holds it also sees what is registered later. */
  readonly cache: Record<string, ComponentType> = {};

  registerPortalComponent(component: PortalComponent): void {
    const name = component[PortalComponentSymbol];
    if (name) this.cache[name] = component;
  }

  getPortalComponent(name: string): ComponentType | undefined {
    return Object.hasOwn(this.cache, name) ? this.cache[name] : undefined;
  }
}

Injectable(PortalRegistryToken)(PortalRegistry);

/** A portal takes no props, and draws nothing when it has nothing to show. */
export function registerPortalComponent<Component extends ComponentType>(
  name: string,
  component: Component,
): Component {
  Object.assign(component, { [PortalComponentSymbol]: name, displayName: name });
  Injector.require(PortalRegistryToken).registerPortalComponent(component);
  return component;
}
