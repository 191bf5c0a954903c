/*
 * Loads a screen of the builder and replaces each component that refers to another screen with
 * that screen's own tree, as deep as the references go. The walk carries the id of the first
 * screen and the chain of references followed so far, and cuts a branch that would repeat one of
 * them. For display, the finished tree first has its members loaded and its unknown components
 * registered, and only then becomes an element.
 */
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import {
  formatApiComponentsAsLayoutBuilderObject,
  type LayoutBuilderObject,
} from '@framework/builder/layout/layout-object';
import { loadMembers } from '@framework/builder/layout/load-members';
import { makeRegisterUnknownComponent } from '@framework/builder/scripts/register-components';
import { getAppBuilder } from '@framework/builder/service/app-builder-service';
import type { ScreenComponent } from '@framework/builder/service/documents';
import type { LayoutDataSource } from '@framework/commerce';
import { cachedUrl } from '@framework/downloads/cached-url';
import { type BuilderProperty, endpoints } from '@framework/downloads/endpoints';
import type { TLNetwork } from '@framework/network';

type Node = LayoutBuilderObject;

/** The screen that stands in the place of a component, by its id. */
function referenceOf({ props }: Node): string | undefined {
  const source = props?.layoutDataSource as { selectedSource?: string; fixedID?: unknown } | undefined;
  const isReference = source?.selectedSource === 'tesselBuilder' && typeof source.fixedID === 'string';
  // An empty id becomes undefined, so a reference that has no screen chosen yet is kept as an
  // ordinary component.
  return isReference ? (source.fixedID as string) || undefined : undefined;
}

/** Gives components of a screen other screens of the same app, to show inside it. */
export class TesselBuilderDataSource implements LayoutDataSource<Node> {
  constructor(private readonly settings: BuilderProperty & { network: TLNetwork }) {}

  async loadScreen(screenId: string): Promise<Node> {
    const url = cachedUrl(endpoints.screen(this.settings, screenId), 'screens');
    const { data } = await this.settings.network.get<ScreenComponent[]>(url);
    return formatApiComponentsAsLayoutBuilderObject(data);
  }

  fetchLayoutData = async (screenId: string): Promise<Node | undefined> =>
    this.removeCircularRefs(screenId, await this.loadScreen(screenId));

  fetchComponents = async (screenId: string) => {
    const screen = await this.fetchLayoutData(screenId);
    if (!screen) return undefined;
    // This and the next step work on the resolved tree, so they also cover what came from the
    // screens inside it. Both are awaited before anything is rendered.
    await loadMembers(screen);
    await makeRegisterUnknownComponent(getAppBuilder())(screen);
    return <LayoutBuilder {...screen} />;
  };

  /** Puts the screens that a node refers to in their places. One that would stand inside itself is left out. */
  async removeCircularRefs(
    root: string,
    node: Node | undefined,
    chain: readonly string[] = [],
  ): Promise<Node | undefined> {
    if (!node) return undefined;
    const reference = referenceOf(node);
    // The first screen is never put into the chain, so it needs this check of its own, which
    // reports nothing.
    if (reference === root) return undefined;
    if (reference !== undefined) {
      // Each branch extends a copy of the chain, so the same screen may appear twice side by side,
      // just not inside itself. With A to B to C to B, the chain is [B, C] when B comes up again.
      if (!chain.includes(reference)) {
        return this.removeCircularRefs(root, await this.loadScreen(reference), [...chain, reference]);
      }
      console.error('Circular Screen Modal Ref Detected');
      return undefined;
    }
    if (!node.childObjects) return node;
    // Siblings load at the same time but keep their order. One screen that fails to load makes the
    // whole result fail.
    const children = await Promise.all(
      node.childObjects.map((child) => this.removeCircularRefs(root, child, chain)),
    );
    return { ...node, childObjects: children.filter((child) => child !== undefined) };
  }
}
