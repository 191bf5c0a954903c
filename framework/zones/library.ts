import { lateComponent } from '@framework/components/late-component';
import { loadOnce } from '@framework/load-once';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { baseType } from './base-type';
import { PortalOutlet } from './PortalOutlet';

interface LayoutComponentProps {
  children?: ReactNode;
  style?: unknown;
  [name: string]: unknown;
}

/** Draws a part of a document with the properties that stand there. */
export type LayoutComponent = ComponentType<LayoutComponentProps>;

type Family = Readonly<Record<string, ComponentType<never>>>;

const listing = loadOnce((): Promise<Family> => import('./listing/members'));
const plain = loadOnce((): Promise<Family> => import('./plain/members'));
const product = loadOnce((): Promise<Family> => import('./product/members'));
const repeaters = loadOnce((): Promise<Family> => import('./repeaters/members'));
const routing = loadOnce((): Promise<Family> => import('./routing/members'));

/**
 * What screens of the builder can be made of without a script, and where its code is. Home embeds such a screen, so
 * that every start would load what is imported here.
 */
const families: ReadonlyMap<string, () => Promise<Family>> = new Map([
  ['AddToCartTrigger', product],
  ['CategoryZone', listing],
  ['DecrementQuantityTrigger', product],
  ['IncrementQuantityTrigger', product],
  ['NextPageTrigger', listing],
  ['PreviousPageTrigger', listing],
  ['ProductIndexZone', listing],
  ['ProductZone', product],
  ['RemoveFilterTrigger', listing],
  ['RoutingZone', routing],
  ['SelectOptionTrigger', product],
  ['SerializableRepeater', repeaters],
  ['SerializableText', plain],
  ['SerializableView', plain],
]);

const ChildrenAlone = ({ children }: PropsWithChildren) => children;

/** What can be drawn at once. */
const atHand = new Map<string, LayoutComponent>(
  Object.entries({
    Fragment: ChildrenAlone,
    FrameComponent: ChildrenAlone,
    PortalOutlet: PortalOutlet as LayoutComponent,
    RootComponent: ChildrenAlone,
  }),
);

async function loadMember(name: string): Promise<LayoutComponent> {
  const family = await families.get(name)?.();
  const member = family?.[name];
  if (!member) throw new Error(`The library has no ${name}`);
  return member as LayoutComponent;
}

/** Brings the code of these types, so that they are drawn without a gap. */
export async function loadFromLibrary(types: readonly string[]): Promise<void> {
  const names = types.map(baseType).filter((name) => families.has(name) && !atHand.has(name));
  const load = async (name: string) => {
    const member = await loadMember(name);
    // What is on the screen already would lose its state.
    if (!atHand.has(name)) atHand.set(name, member);
  };
  await Promise.all(names.map(load));
}

/** A member that nobody has loaded comes with its first showing. */
export function findInLibrary(type: string): LayoutComponent | undefined {
  const name = baseType(type);
  if (!atHand.has(name) && families.has(name))
    atHand.set(
      name,
      lateComponent(() => loadMember(name)),
    );
  return atHand.get(name);
}
