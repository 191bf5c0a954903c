import { InjectionToken, Injector } from '@framework/injector';
import type { ComponentLayout, Layout } from '@platform/navigation';
import { stringify } from 'qs';

/** The paths of an app's screens by their names. */
export const LEGACY_PATH_MAP = new InjectionToken<ReadonlyMap<string, string>>('LEGACY_PATH_MAP');

export function componentOf(layout: Layout): ComponentLayout | undefined {
  if ('component' in layout) return layout.component;
  return 'stack' in layout ? undefined : layout;
}

/** Where the screen of a layout stands in an address, with its props as the query. */
export function layoutToPath(layout: Layout): string {
  const { name, passProps = {} } = componentOf(layout) ?? {};
  if (!name) return '/';
  const path = Injector.get(LEGACY_PATH_MAP)?.get(name) ?? `/${name}`.replace(/^\/\//, '/');
  return path + stringify(passProps, { addQueryPrefix: true });
}
