import { Injectable, InjectionToken, Injector } from '@framework/injector';
import type { ComponentType } from 'react';

export const PortalRegistryToken = new InjectionToken<PortalRegistry>('PortalRegistry');

/** The parts of an app that its posts can hold, by the names that editors know them by. */
export class PortalRegistry {
  /** Whoever holds it also sees what is registered later. */
  readonly cache: Record<string, ComponentType> = {};
}

Injectable(PortalRegistryToken)(PortalRegistry);

/** A portal takes no props, and draws nothing when it has nothing to show. */
export function registerPortalComponent(name: string, component: ComponentType): void {
  component.displayName = name;
  Injector.require(PortalRegistryToken).cache[name] = component;
}
