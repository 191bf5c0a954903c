import { type Options, registerComponent } from '@platform/navigation';
import type { ComponentType } from 'react';

/** Registers a component under a name of its own, its `id`, by which the navigation chrome can draw it. */
export function makeComponent<Component extends ComponentType<never>>(
  component: Component,
  options: Options = {},
) {
  const registered = Object.assign(component, { id: crypto.randomUUID(), options });
  registerComponent(registered.id, () => component, options);
  return registered;
}
