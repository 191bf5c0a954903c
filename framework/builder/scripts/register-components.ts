import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import type { AppBuilderService } from '@framework/builder/service/app-builder-service';
import { findInLibrary, type LayoutComponent } from '@framework/zones/library';
import { fetchScript } from './fetch-script';
import { runScript } from './run-script';
import { load } from './script-files';

/** The types of a screen that a script may draw and nobody has registered yet, with the ids of the scripts. */
function unknownTypes(screen: LayoutBuilderObject): Map<string, number> {
  const types = new Map<string, number>();
  const collect = ({ type, type_id, childObjects = [] }: LayoutBuilderObject) => {
    if (type_id !== undefined && !LayoutBuilder.hasComponent(type)) types.set(type, type_id);
    childObjects.forEach(collect);
  };
  collect(screen);
  return types;
}

type FindComponent = (type: string, typeId: number) => unknown;

/** Makes everything on a screen known to the layout builder. What can't be had is told, and is missing alone. */
export async function registerComponents(screen: LayoutBuilderObject, find: FindComponent): Promise<void> {
  const register = async ([type, typeId]: [string, number]) => {
    try {
      const component = await find(type, typeId);
      if (!component) console.warn(`${type} does not have a default export, failed to load.`);
      else if (!LayoutBuilder.hasComponent(type)) {
        LayoutBuilder.registerComponent(type, component as LayoutComponent);
      }
    } catch (error) {
      console.error(`Failed to dynamically register component ${type}`, error);
    }
  };
  await Promise.all([...unknownTypes(screen)].map(register));
}

/** Registers what the scripts of the builder draw, and for a type without one what the library has. */
export const makeRegisterUnknownComponent = (service: AppBuilderService) => (screen: LayoutBuilderObject) =>
  registerComponents(screen, async (type, typeId) => {
    const script = await load(typeId, async () => {
      const link = await service.getComponentLink(typeId);
      return link === undefined ? undefined : fetchScript(service.downloads, link);
    });
    return script === undefined ? findInLibrary(type) : runScript(script);
  });
